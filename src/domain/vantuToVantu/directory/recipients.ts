import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import type { VantuContact } from '../endpoints';

export type AppUserRecipient = Pick<
  VantuContact,
  'username' | 'first_name' | 'last_name' | 'preferred_name'
>;

type PhoneRecipient = {
  displayName?: string;
  firstName: string;
  lastName?: string;
  /** As stored on the phone. */
  phoneNumber: string;
};

/** Whom the money goes to: someone who uses the app has a user name. */
export type Recipient = AppUserRecipient | PhoneRecipient;

/** How the screens call a recipient. A contact may have no name but the one that the phone shows. */
export function describeRecipient(recipient: Recipient) {
  const address = getHeaderSubtitle(recipient);
  if ('username' in recipient) return { ...getRecipientName({ vantuUser: recipient }), address };
  const name = getRecipientName({ nonVantuContact: recipient });
  const fullName = name.fullName || recipient.displayName || address;
  return { ...name, firstName: name.firstName || fullName, fullName, address };
}

type Address = { username?: string; phoneNumber?: string };

/** What the money goes by, which tells two people of one name apart. */
export function getHeaderSubtitle({ username, phoneNumber }: Address): string {
  if (username) return generateContactUserName(username);
  return phoneNumber ? formatPhoneNumberForDisplay(phoneNumber) : '';
}

type NamedPerson = {
  vantuUser?: Pick<VantuContact, 'preferred_name' | 'last_name'>;
  nonVantuContact?: { firstName: string; lastName?: string };
};

/** An app user goes by their preferred name. */
export function getRecipientName({ vantuUser, nonVantuContact }: NamedPerson) {
  const firstName = vantuUser?.preferred_name ?? nonVantuContact?.firstName ?? '';
  const lastName = (vantuUser ? vantuUser.last_name : nonVantuContact?.lastName) ?? '';
  return { firstName, lastName, fullName: `${firstName} ${lastName}`.trim() };
}

/** A user name as it is shown. */
export const generateContactUserName = (username: string): string => `@${username}`;
