/*
 * Gathers the chain constants into one object, with the token tables spread in at the top level,
 * ahead of the rest.
 */
import {
  EVM_CHAIN_ID_TO_CHAIN,
  EVM_CHAIN_NETWORK_TO_CHAIN_ID,
} from '@/lib/chain/constants/chain-ids';
import {FEE_MINIMUMS} from '@/lib/chain/constants/fee-minimums';
import {TOKEN_OPTS} from '@/lib/chain/constants/token-opts';
import {UNITS} from '@/lib/chain/constants/units';

export const Constants = {
  ...TOKEN_OPTS,
  UNITS,
  FEE_MINIMUMS,
  EVM_CHAIN_ID_TO_CHAIN,
  EVM_CHAIN_NETWORK_TO_CHAIN_ID,
};
