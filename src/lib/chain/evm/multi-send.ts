import {atomicAmount} from '@/lib/chain/atomic-amount';
import {encodeCall} from '@/lib/chain/evm/abi';
import type {Recipient} from '@/lib/chain/transactions/provider';

/**
 * One payment to a contract that hands the money on to all recipients: coins, which go with
 * the payment, or a token, which the contract was allowed to take.
 */
export const multiSend = (
  contractAddress: string,
  recipients: readonly Recipient[],
  tokenAddress?: string,
): Recipient => {
  if (recipients.length === 0) throw new Error('Expected at least one recipient');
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
