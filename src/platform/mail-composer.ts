import {type Mail, mailtoLink} from '@/utils/mailto-link';

/** What every system hands on from a browser to a mail program. */
const MAX_LINK_LENGTH = 2000;

/** Says what failed and, in a second text, more about it. */
export type MailFailure = (error: string, event: string) => void;

/** Opens a new mail in the user's mail program. A browser never tells whether there is one. */
export const composeMail = (mail: Mail, _onFailure: MailFailure) => {
  window.location.assign(mailtoLink(mail, MAX_LINK_LENGTH));
};
