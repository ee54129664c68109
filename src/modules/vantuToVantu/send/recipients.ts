import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import type { VantuContact } from '@/domain/vantuToVantu/endpoints';
import { generateContactUserName, getRecipientName } from '../directory/recipientNames';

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
