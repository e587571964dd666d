/*
 * Turns calls by name into call data: the full signature is looked up in the given list, and the
 * ABI encoder does the rest.
 */
import {type AbiValue, encodeCall} from '@/lib/chain/evm/abi';
import {evmAddressBytes} from '@/lib/chain/evm/evm-address';

export type FunctionName<Signature> = Signature extends `${infer Name}(${string}`
  ? Name
  : never;

/** The contract at an address, whose functions are called by their names. */
export const contractAt = <Signature extends string>(
  address: string,
  abi: readonly Signature[],
) => {
  // Only the check matters here; the bytes are dropped.
  evmAddressBytes(address);
  return {
    address,
    encodeCall: (name: FunctionName<Signature>, ...values: AbiValue[]): string => {
      // The bracket keeps `create` from matching `createAll(…)`. Of several overloads, the first
      // in the list wins.
      const signature = abi.find(entry => entry.startsWith(`${name}(`));
      if (!signature) throw new Error(`The contract has no function "${name}"`);
      return encodeCall(signature, ...values);
    },
  };
};
