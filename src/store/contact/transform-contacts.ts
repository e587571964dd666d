import {createTransform} from 'redux-persist';
import {SUPPORTED_COINS, SUPPORTED_EVM_COINS} from '@/constants/supported-currencies';
import type {ContactRecord, ContactState} from '@/store/contact/types';

/** The coins whose chain has the same name; all others are on an EVM chain. */
const coinsWithOwnChain = SUPPORTED_COINS.filter(
  coin => !SUPPORTED_EVM_COINS.includes(coin),
);

const withChain = (contact: ContactRecord): ContactRecord => ({
  ...contact,
  chain:
    contact.chain || (coinsWithOwnChain.includes(contact.coin) ? contact.coin : 'eth'),
});

/** Gives a chain to contacts from the time before they had one. */
export const transformContacts = createTransform<ContactState, ContactState>(
  null,
  saved => {
    try {
      return saved.list.length > 0 ? {...saved, list: saved.list.map(withChain)} : saved;
    } catch {
      return saved;
    }
  },
  {whitelist: ['CONTACT']},
);
