import { getRecipientName } from '../directory/getRecipientName';
import { getHeaderSubtitle } from './getHeaderSubtitle';
import type { Recipient } from './Recipient';

/** How the screens call a recipient. A contact may have no name but the one that the phone shows. */
export function describeRecipient(recipient: Recipient) {
  const address = getHeaderSubtitle(recipient);
  if ('username' in recipient) return { ...getRecipientName({ vantuUser: recipient }), address };
  const name = getRecipientName({ nonVantuContact: recipient });
  const fullName = name.fullName || recipient.displayName || address;
  return { ...name, firstName: name.firstName || fullName, fullName, address };
}
