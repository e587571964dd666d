import {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
} from '@/lib/chain/bitcoin/libraries';
import {Constants} from '@/lib/chain/constants/constants';
import {DeriverProxy} from '@/lib/chain/derivers/deriver-proxy';
import {encodeCall} from '@/lib/chain/evm/abi';
import {contractAt} from '@/lib/chain/evm/contract';
import {evmAddressOf, isEvmAddress} from '@/lib/chain/evm/evm-address';
import * as evmTransactions from '@/lib/chain/evm/evm-transaction';
import {MultisigAbi} from '@/lib/chain/evm/multisig-abi';
import {decodeRlp, encodeRlp} from '@/lib/chain/evm/rlp';
import {TransactionsProxy} from '@/lib/chain/transactions/transactions-proxy';
import {ValidationProxy} from '@/lib/chain/validation/validation-proxy';
import {xrpAddressOf} from '@/lib/chain/xrp/address';
import {signTransaction} from '@/lib/chain/xrp/signing';
import {transactionId} from '@/lib/chain/xrp/transaction-id';

/** Addresses, keys, transactions and validation of every chain. */
export const Core = {
  QuendraLib,
  QuendraLibCash,
  QuendraLibDoge,
  QuendraLibLtc,
  EvmLib: {
    ...evmTransactions,
    evmAddressOf,
    isEvmAddress,
    encodeRlp,
    decodeRlp,
    encodeCall,
  },
  EvmContracts: {contractAt, MultisigAbi},
  XrpLib: {xrpAddressOf, signTransaction, transactionId},
  Constants,
  Deriver: new DeriverProxy(),
  Transactions: new TransactionsProxy(),
  Validation: new ValidationProxy(),
};
