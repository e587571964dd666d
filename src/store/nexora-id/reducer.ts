/*
 * Supplies the account slice's starting state, a reducer that returns the state it gets, and the
 * list of fields that stay out of storage. The root reducer combines the reducer with the others
 * and files the list under the slice's name.
 */
import type {NexoraIdState} from '@/store/nexora-id/types';

/** The session and the card-offers token are fetched anew at every start. */
export const nexoraIdPersistBlackList: readonly (keyof NexoraIdState)[] = [
  'session',
  'fetchSessionStatus',
  'createAccountStatus',
  'createAccountError',
  'loginStatus',
  'loginError',
  'twoFactorAuthStatus',
  'twoFactorAuthError',
  'twoFactorPairingStatus',
  'twoFactorPairingError',
  'pairingNexoraIdStatus',
  'pairingNexoraIdError',
  'fetchBasicInfoStatus',
  'doshToken',
  'fetchDoshTokenStatus',
  'forgotPasswordEmailStatus',
];

/**
 * Each per-network record has its three entries from the start, so a lookup by Network never gives
 * undefined here.
 */
const initialState: NexoraIdState = {
  session: {csrfToken: '', isAuthenticated: false, captchaKey: '', noCaptchaKey: ''},
  apiToken: {livenet: '', testnet: '', regtest: ''},
  doshToken: {livenet: '', testnet: '', regtest: ''},
  user: {livenet: null, testnet: null, regtest: null},
  receivingAddresses: {livenet: [], testnet: [], regtest: []},
  securitySettings: {livenet: null, testnet: null, regtest: null},
  fetchSessionStatus: null,
  createAccountStatus: null,
  createAccountError: null,
  loginStatus: null,
  loginError: null,
  twoFactorAuthStatus: null,
  twoFactorAuthError: null,
  twoFactorPairingStatus: null,
  twoFactorPairingError: null,
  emailPairingStatus: null,
  pairingNexoraIdStatus: null,
  pairingNexoraIdError: null,
  fetchBasicInfoStatus: null,
  fetchDoshTokenStatus: null,
  forgotPasswordEmailStatus: null,
};

/**
 * Declares no action parameter: the default steps in only when the state is undefined, as on the
 * first run.
 */
export const nexoraIdReducer = (state: NexoraIdState = initialState): NexoraIdState =>
  state;
