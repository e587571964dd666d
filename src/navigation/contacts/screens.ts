/**
 * Route names of the contacts screens, kept as literal types.
 */
export const ContactsScreens = {
  ROOT: 'ContactsRoot',
  DETAILS: 'ContactsDetails',
  ADD: 'ContactsAdd',
} as const;

/**
 * Follows the object above without a second list.
 */
export type ContactsScreenName = (typeof ContactsScreens)[keyof typeof ContactsScreens];
