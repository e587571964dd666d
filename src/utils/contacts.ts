import type {ContactRecord} from '@/store/contact/types';

const isAt =
  (address: string, coin: string, network: string, chain: string) =>
  (contact: ContactRecord): boolean =>
    contact.address === address &&
    contact.coin === coin &&
    contact.network === network &&
    contact.chain === chain;

/**
 * Whether the address book has the address already. The token's address is expected in lower
 * case; a contact without one stands for every token.
 */
export const findContact = (
  contacts: readonly ContactRecord[],
  address: string,
  coin: string,
  network: string,
  chain: string,
  tokenAddress?: string,
): boolean =>
  contacts
    .filter(isAt(address, coin, network, chain))
    .some(
      contact =>
        !contact.tokenAddress || contact.tokenAddress.toLowerCase() === tokenAddress,
    );

/** The first contact at an address, whatever its token. */
export const getContactObj = (
  contacts: readonly ContactRecord[],
  address: string,
  coin: string,
  network: string,
  chain: string,
): ContactRecord | undefined => contacts.find(isAt(address, coin, network, chain));
