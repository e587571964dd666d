import {PROTOCOL_NAME} from '@/constants/config';
import {ownValue} from '@/utils/own-value';

/** What a chain calls one of its networks; nothing for an unknown network. */
export const getProtocolName = (chain: string, network: string): string | undefined => {
  const names = ownValue(PROTOCOL_NAME, chain.toLowerCase()) ?? PROTOCOL_NAME.default;
  return (
    ownValue(names, network.toLowerCase()) ??
    ownValue(PROTOCOL_NAME.default, network.toLowerCase())
  );
};
