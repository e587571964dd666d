/*
 * Holds the address book's starting state. The reducer ignores its action, so a state passed in
 * comes back unchanged.
 */
import type {ContactState} from '@/store/contact/types';

export const contactReduxPersistBlackList: readonly (keyof ContactState)[] = [];

const initialState: ContactState = {
  list: [],
  contactMigrationComplete: false,
  contactTokenAddressMigrationComplete: false,
  contactBridgeUsdcMigrationComplete: false,
};

export const contactReducer = (state: ContactState = initialState): ContactState => state;
