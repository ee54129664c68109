/*
 * Checks how a recipient becomes the parameters of a transfer, and what a contact without a name
 * is called. The table pairs each recipient with the members expected of the result.
 */
import { describeRecipient } from '@/domain/vantuToVantu/directory/recipients';
import { getVantuToVantuTransferParams } from './getVantuToVantuTransferParams';

const intent = { amount: 25.5, senderPocketId: 'checking', senderUserId: 'me', note: '' };
/**
 * Has both a first and a preferred name, so expecting 'Bob' shows that the preferred one wins.
 */
const bob = { username: 'bob', first_name: 'Robert', preferred_name: 'Bob', last_name: 'Chen' };
const contact = (phoneNumber: string) => ({ firstName: '', displayName: 'Daycare', phoneNumber });

// The empty user name must still give an internal send: having the member decides, not its value.
test.each([
  [bob, { transferType: 'INTERNAL_SEND', recipientUsername: 'bob', recipientFirstName: 'Bob' }],
  [
    { ...bob, username: '' },
    { transferType: 'INTERNAL_SEND', recipientUsername: '' },
  ],
  [
    contact('(479) 555-0141'),
    { transferType: 'EXTERNAL_SEND', recipientPhoneNumber: '+14795550141' },
  ],
  [contact('+44 479 555 0125'), { recipientPhoneNumber: '+444795550125' }],
])('%j is paid as %j', (recipient, params) => {
  // toMatchObject ignores members that a row doesn't list, so rows name just what they are about.
  expect(getVantuToVantuTransferParams({ ...intent, recipient })).toMatchObject({
    ...intent,
    ...params,
  });
});

// The second contact lacks a displayName too, which leaves the formatted number as its name.
test('a contact without a name is called as on the phone, else by its number', () => {
  expect(describeRecipient(contact('4795550141')).fullName).toBe('Daycare');
  expect(describeRecipient({ firstName: '', phoneNumber: '4795550141' }).fullName).toMatch(
    /555-0141/,
  );
});
