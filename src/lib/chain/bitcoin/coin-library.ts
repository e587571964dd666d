import {addressClass} from '@/lib/chain/bitcoin/address';
import type {Coin} from '@/lib/chain/bitcoin/coins';
import {createEcdsa} from '@/lib/chain/bitcoin/ecdsa';
import {hdPrivateKeyClass} from '@/lib/chain/bitcoin/hd-private-key';
import {hdPublicKeyClass} from '@/lib/chain/bitcoin/hd-public-key';
import {privateKeyClass} from '@/lib/chain/bitcoin/private-key';
import {publicKeyClass} from '@/lib/chain/bitcoin/public-key';
import {createSchnorr} from '@/lib/chain/bitcoin/schnorr';
import {signatureClass} from '@/lib/chain/bitcoin/signature';

export type CoinLibrary = ReturnType<typeof createCoinLibrary>;

/** Everything that the app does with one coin of the Bitcoin family. */
export const createCoinLibrary = (coin: Coin) => {
  const Address = addressClass(coin);
  const PublicKey = publicKeyClass(coin, Address);
  const PrivateKey = privateKeyClass(coin, PublicKey);
  const HDPublicKey = hdPublicKeyClass(coin, PublicKey);
  const HDPrivateKey = hdPrivateKeyClass(coin, PrivateKey, HDPublicKey);
  const Signature = signatureClass(coin);
  return {
    version: `v${coin.version}`,
    crypto: {
      ECDSA: createEcdsa(Signature),
      ...(coin.hasForkId && {Schnorr: createSchnorr(Signature)}),
      Signature,
    },
    Address,
    HDPrivateKey,
    HDPublicKey,
    Networks: coin.networks,
    PrivateKey,
    PublicKey,
  };
};
