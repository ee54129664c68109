import type { DeviceContact } from './DeviceContact';

/** A list of entries stored under this key takes the place of ours. */
const STORAGE_KEY = 'played-address-book';

type Entry = [givenName: string, familyName: string, numbersByLabel: Record<string, string>];

/** The numbers …0121 to …0124 belong to app users of the stand-in back end. */
const ENTRIES: Entry[] = [
  ['Ana', 'López', { mobile: '(479) 555-0121' }],
  ['Bobby', '', { mobile: '+1 479-555-0122', work: '(479) 555-0160' }],
  ['Joanna', 'Whitfield', { mobile: '479.555.0123' }],
  ['Max', 'from work', { mobile: '14795550124' }],
  ['Carmen', 'Ortiz', { mobile: '(479) 555-0141' }],
  ['Dad', '', { mobile: '(918) 555-0142', home: '(918) 555-0143' }],
  ['Émile', 'Tremblay', { mobile: '(802) 555-0144' }],
  ['Grace', 'Okonkwo', { mobile: '(479) 555-0145', home: '+234 803 555 0146' }],
  ['Oliver', 'Hughes', { mobile: '+44 479 555 0125' }],
  ['sunrise Daycare', '', { work: '(479) 555-0147' }],
  ['Tyler', 'Brooks', { mobile: '(501) 555-0148', other: '+15015550148' }],
  ['Wolfgang Alexander', 'Featherstonehaugh-Montgomery', { mobile: '(479) 555-0149' }],
  ['Оксана', 'Шевченко', { mobile: '(415) 555-0150' }],
  ['', '', { mobile: '(479) 555-0151' }],
];

/** The address book of the phone that a browser plays. */
export function playAddressBook(): DeviceContact[] {
  const entries: Entry[] = JSON.parse(localStorage.getItem(STORAGE_KEY) ?? 'null') ?? ENTRIES;
  return entries.map(([givenName, familyName, numbers], index) => ({
    recordId: String(index + 1),
    givenName,
    familyName,
    phoneNumbers: Object.entries(numbers).map(([label, number]) => ({ label, number })),
  }));
}
