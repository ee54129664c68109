/*
 * Follows people through the directory: device contacts are converted, merged with app users,
 * sorted, searched, given section titles and narrowed down to the friends who can be invited. One
 * small directory, built once at the top, serves the search and invitation tests, so a change to
 * its people alters the expected lists of several tests. The builders fill in just the fields that
 * matter, and `nameOf` turns results into short labels.
 */
import type { ReferralInvitation } from '@/domain/referAFriend/endpoints';
import type { DirectoryItem, VantuContact } from '../endpoints';
import { cleanseContactSearch, filterDirectoryContacts } from './contactSearch';
import { isPayablePhoneNumber } from './phoneNumbers';
import { getRecipientName } from './recipients';
import {
  filterContactsFromInvitedList,
  filterReferrerContacts,
  mapInvitedContactsToReferrerContacts,
} from './referrerList';
import {
  addSectionTitlesToDirectory,
  getSortedUniqueDeviceAndVantuContacts,
  sortDirectory,
} from './sortedDirectory';
import {
  mapRecentContactsToVantuContacts,
  transformDeviceContactToNonVantuContact,
} from './toDirectoryItems';

/**
 * The first word becomes both first and preferred name, the second the last name; further words
 * are dropped.
 */
const user = (username: string, name: string, phone_number?: string): VantuContact => {
  const [preferred_name = '', last_name = ''] = name.split(' ');
  return {
    is_vantu_user: true,
    username,
    phone_number,
    first_name: preferred_name,
    preferred_name,
    last_name,
  };
};
const contact = (givenName: string, ...numbers: string[]) =>
  transformDeviceContactToNonVantuContact({
    recordId: `${givenName}${numbers}`,
    givenName,
    familyName: '',
    phoneNumbers: numbers.map((number) => ({ label: 'mobile', number })),
  });
/**
 * The "@" tells app users from phone contacts in the expected lists. Section titles are plain
 * strings and pass through.
 */
const nameOf = (item: DirectoryItem | string) => {
  if (typeof item === 'string') return item;
  return item.is_vantu_user ? `@${item.username}` : item.display_name;
};

const ana = user('analopez', 'Ana López', '+14795550121');
/**
 * First and preferred name differ on purpose: he is shown as Bob, but the search for "chen rob"
 * can find him only through Robert.
 */
const bob = { ...user('bchen', 'Bob Chen', '+14795550122'), first_name: 'Robert' };
/**
 * Each contact brings a case: one has no name, Bobby's second number is that of `bob`, Oliver's
 * foreign number ends in the ten digits of `ana`, and Émile has one number written in two ways.
 */
const phone = sortDirectory([
  contact('zoe', '(479) 555-0150'),
  contact('', '479-555-0151'),
  contact('Bobby', '918 555 0160', '+1 479-555-0122'),
  contact('Oliver', '+44 479 555 0121'),
  contact('Émile', '(802) 555-0144', '+18025550144'),
]);
const directory = getSortedUniqueDeviceAndVantuContacts([bob, ana], phone);

test('app users take the place of contacts with their number, but not of a foreign one like it', () => {
  expect(directory.map(nameOf)).toEqual([
    '@analopez',
    '@bchen',
    'Émile',
    'Oliver',
    'Zoe',
    '479-555-0151',
  ]);
  // The merge must leave its input alone: Bobby is missing from the result but still in this list.
  expect(phone).toHaveLength(5);
});

test('everybody stands once and in one order, however they come in and whoever shares a name', () => {
  // Ids a, b and c become Sam Lee, d and e become Al Ng. The users are merged twice over below, so
  // each would appear double if it weren't recognised by user name.
  const users = ['e', 'a', 'd', 'b', 'c'].map((id) => user(id, id < 'd' ? 'Sam Lee' : 'Al Ng'));
  const namesake = contact('Sam Lee', '4795550170');
  const merged = getSortedUniqueDeviceAndVantuContacts([...users, ...users], [namesake]);
  // Al comes before Sam; equal names are ordered by user name, and an app user stands before a
  // phone contact of the same name.
  expect(merged.map(nameOf)).toEqual(['@d', '@e', '@a', '@b', '@c', 'Sam Lee']);
  expect(sortDirectory([namesake, ...users])).toEqual(merged);
});

test('a number that the phone holds twice is offered once', () => {
  expect(contact('Émile', '(802) 555-0144', '+18025550144').phone_numbers).toHaveLength(1);
});

// "+47 9555 0121" has the same ten digits as "479 555 0121", so the country code must be judged
// before the digits are counted. Ten digits that begin with 0 are refused too.
test.each([
  ['(479) 555-0121', true],
  ['1 479 555 0121', true],
  ['+44 479 555 0121', false],
  ['+47 9555 0121', false],
  ['011 44 479 555 0121', false],
  ['04795 550121', false],
  ['0479 555 012', false],
  ['555-0121', false],
])('money may go to %s: %s', (number, isPayable) =>
  expect(isPayablePhoneNumber(number)).toBe(isPayable),
);

// Blanks alone return everybody and a lone "@" the app users. Words may come in any order but must
// all fit one person, so "ana chen" finds nobody. The copied number has direction marks and a hard
// space that `cleanseContactSearch` takes out first.
test.each([
  ['  ', directory.map(nameOf)],
  [' @ ', ['@analopez', '@bchen']],
  ['LOPEZ', ['@analopez']],
  ['chen rob', ['@bchen']],
  ['@bch', ['@bchen']],
  ['émi', ['Émile']],
  ['+1 (802) 555-0144', ['Émile']],
  [cleanseContactSearch(' \u202a(479)\u00a0555-0150\u202c'), ['Zoe']],
  ['ana chen', []],
])('the search for "%s" finds %j', (text, found) =>
  expect(filterDirectoryContacts(text, directory).map(nameOf)).toEqual(found),
);

// In the last row the phone contact comes in first, yet the app users' section leads.
test.each([
  [[], []],
  [[ana], ['Contacts on Tamlo', '@analopez']],
  [
    [contact('Al', '1'), bob],
    ['Contacts on Tamlo', '@bchen', 'Phone contacts', 'Al'],
  ],
])('only sections with people in them have a title (%#)', (items, titled) =>
  expect(addSectionTitlesToDirectory(items).map(nameOf)).toEqual(titled),
);

test('the ten who were paid last come first, a payment under way before all', () => {
  // One payment for each month of 2020, so user 11 is the latest.
  const paid = Array.from({ length: 12 }, (_, month) => ({
    ...user(`${month}`, 'A B'),
    last_transacted_datetime: new Date(2020, month).toISOString(),
  }));
  // A date of null puts `bob` first, and he takes one of the ten places: nine dated users follow,
  // down to 3. `ana` has no date at all and isn't listed.
  const recent = [ana, ...paid, { ...bob, last_transacted_datetime: null }];
  const usernames = mapRecentContactsToVantuContacts(recent).map(({ username }) => username);
  expect(usernames.join()).toBe('bchen,11,10,9,8,7,6,5,4,3');
});

// When both sides are given, the app user's preferred name wins over the phone's "Bobby".
test.each([
  [{ vantuUser: bob, nonVantuContact: { firstName: 'Bobby' } }, 'Bob Chen'],
  [{ nonVantuContact: { firstName: 'Dad' } }, 'Dad'],
  [{}, ''],
])('a recipient has a name (%#)', (recipient, fullName) =>
  expect(getRecipientName(recipient).fullName).toBe(fullName),
);

describe('the list from which friends are invited', () => {
  const invited: ReferralInvitation[] = [
    { name: 'Zoe Park', phone_numbers: ['+14795550150'], rewards_status: 'INVITED' },
  ];
  // Of the six entries, `ana` goes because her number is the customer's own, and Zoe because hers
  // is among the invited, though written differently on the phone.
  const contacts = filterContactsFromInvitedList({
    contacts: directory,
    selfContact: '+14795550121',
    invitedContacts: invited,
  });
  const invitations = { invited, rewards_from_app_onboarded_users: 1500 };

  test('leaves out the customer and those who are invited', () => {
    // Comparing `objType` narrows the type for `nameOf`; an entry of another kind would show up as
    // false and fail the test.
    const names = contacts.map((item) => item.objType === 'CONTACT' && nameOf(item));
    expect(names).toEqual(['@bchen', 'Émile', 'Oliver', '479-555-0151']);
  });

  test('tells of invitations and points only when there are some', () => {
    const nothing = { invited: [], rewards_from_app_onboarded_users: 0 };
    expect(mapInvitedContactsToReferrerContacts(nothing)).toEqual([]);
    // The 1500 points are put into the given text with a thousands separator. `toMatchObject`
    // ignores further fields, but the number and order of entries must agree.
    expect(mapInvitedContactsToReferrerContacts(invitations, 'Plus ${points}')).toMatchObject([
      { objType: 'TITLE', title: 'Invited' },
      { objType: 'INVITE', name: 'Zoe Park' },
      { objType: 'INVITED_DISCLOSURE', disclosure: 'Plus 1,500' },
    ]);
  });

  test('is searched for people only', () => {
    const list = [...mapInvitedContactsToReferrerContacts(invitations), ...contacts];
    // "Invited" is the title of a section in this list, so an empty result shows that titles
    // aren't searched.
    expect(filterReferrerContacts('invited', list)).toEqual([]);
    // The "r" is in Park, in Robert and in Oliver, so invited people and contacts of both kinds
    // are searched.
    expect(filterReferrerContacts('r', list)).toMatchObject([
      { name: 'Zoe Park' },
      { username: 'bchen' },
      { display_name: 'Oliver' },
    ]);
  });
});
