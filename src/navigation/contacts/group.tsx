/*
 * Registers the contacts routes on the navigator passed in. Only the details route is given its
 * title here.
 */
import {ContactsScreens} from '@/navigation/contacts/screens';
import type {RootNavigator} from '@/navigation/root/root-stack';
import {screenGroup} from '@/navigation/screen-group';

export const ContactsGroup = ({Contacts}: {Contacts: RootNavigator}) =>
  screenGroup(Contacts, [
    {name: ContactsScreens.ROOT},
    {name: ContactsScreens.DETAILS, title: 'Details'},
    {name: ContactsScreens.ADD},
  ]);
