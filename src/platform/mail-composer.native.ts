import {Linking} from 'react-native';
import type {MailFailure} from '@/platform/mail-composer';
import {type Mail, mailtoLink} from '@/utils/mailto-link';

/** Well below the megabyte that Android lets one app hand to another. */
const MAX_LINK_LENGTH = 100_000;

export const composeMail = (mail: Mail, onFailure: MailFailure) => {
  Linking.openURL(mailtoLink(mail, MAX_LINK_LENGTH)).catch((error: unknown) => {
    onFailure('No mail app could be opened', String(error));
  });
};
