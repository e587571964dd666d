import {encodeAccountID} from 'ripple-address-codec';
import {hash160} from '@/lib/chain/bitcoin/hash';
import type {PublicKey} from '@/lib/chain/bitcoin/public-key';

/** The classic address of a key. The ledger knows only the compressed form of keys. */
export const xrpAddressOf = ({curvePoint}: PublicKey): string =>
  encodeAccountID(hash160(curvePoint.toBytes(true)));
