import {encodeCall} from '@/lib/chain/evm/abi';
import {multiSend} from '@/lib/chain/evm/multi-send';
import {
  ARBTxProvider,
  BASETxProvider,
  ETHTxProvider,
  type EvmTxProvider,
  MATICTxProvider,
  OPTxProvider,
  onlyRecipient,
} from '@/lib/chain/transactions/evm-tx-providers';
import type {CreateOptions} from '@/lib/chain/transactions/provider';

/** Moves tokens on the chain of the given provider. */
const erc20TxProvider = (ChainTxProvider: new () => EvmTxProvider) =>
  class extends ChainTxProvider {
    /** The call data is always made anew from the recipient that the user sees. */
    override create(options: CreateOptions): string {
      const {recipients, tokenAddress} = options;
      if (!tokenAddress) throw new Error("Expected the address of the token's contract");
      const recipient = multiSend(options, tokenAddress) ?? {
        ...onlyRecipient(recipients),
        address: tokenAddress,
        amount: 0n,
        data: this.encodeData(options),
      };
      return super.create({...options, recipients: [recipient]});
    }

    /** What the token's contract has to be told to pay the recipient. */
    encodeData({recipients}: Pick<CreateOptions, 'recipients' | 'tokenAddress'>): string {
      const {address, amount} = onlyRecipient(recipients);
      return encodeCall('transfer(address,uint256)', address, amount);
    }
  };

export const ERC20TxProvider = erc20TxProvider(ETHTxProvider);
export const MATICERC20TxProvider = erc20TxProvider(MATICTxProvider);
export const ARBERC20TxProvider = erc20TxProvider(ARBTxProvider);
export const BASEERC20TxProvider = erc20TxProvider(BASETxProvider);
export const OPERC20TxProvider = erc20TxProvider(OPTxProvider);
