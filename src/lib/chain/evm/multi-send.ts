import {atomicAmount} from '@/lib/chain/atomic-amount';
import {encodeCall} from '@/lib/chain/evm/abi';
import type {CreateOptions, Recipient} from '@/lib/chain/transactions/provider';

/**
 * One payment to a contract that hands the money on to several recipients: coins, which go with
 * the payment, or a token, which the contract was allowed to take. A single recipient is always
 * paid directly: the contract's address comes from a server, and it gets all the money.
 */
export const multiSend = (
  {contractAddress, recipients}: Pick<CreateOptions, 'contractAddress' | 'recipients'>,
  tokenAddress?: string,
): Recipient | undefined => {
  if (!contractAddress || recipients.length < 2) return undefined;
  const addresses = recipients.map(({address}) => address);
  const amounts = recipients.map(({amount}) => atomicAmount(amount));
  return tokenAddress === undefined
    ? {
        address: contractAddress,
        amount: amounts.reduce((total, amount) => total + amount),
        data: encodeCall('disperseEther(address[],uint256[])', addresses, amounts),
      }
    : {
        address: contractAddress,
        amount: 0n,
        data: encodeCall(
          'disperseToken(address,address[],uint256[])',
          tokenAddress,
          addresses,
          amounts,
        ),
      };
};
