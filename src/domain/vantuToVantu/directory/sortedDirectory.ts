import { toSearchText } from 'vantu-ui/molecules/search/searchText';
import { formatContactPhoneForApi } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DirectoryItem, VantuContact } from '../endpoints';
import { rememberPerItem } from './contactSearch';
import { getRecipientName } from './recipients';
import './strings';

/** The texts are the titles of the sections. */
export type TitledDirectory = (DirectoryItem | string)[];

export const getDirectoryItemId = (item: DirectoryItem): string =>
  item.is_vantu_user ? `app:${item.username}` : `phone:${item.record_id}`;

/** By the name that is shown, those that begin with no letter last; the id sets namesakes apart. */
const sortKeyOf = rememberPerItem((item: DirectoryItem) => {
  const name = toSearchText(
    item.is_vantu_user ? getRecipientName({ vantuUser: item }).fullName : item.display_name,
  ).trim();
  return [/^\p{L}/u.test(name) ? 0 : 1, name, getDirectoryItemId(item)].join('\n');
});

const doesDirectoryItemComeFirstThanPivot = (pivot: DirectoryItem, item: DirectoryItem) =>
  sortKeyOf(item) < sortKeyOf(pivot);

const directoryItemsAreEqual = (one: DirectoryItem, other: DirectoryItem) =>
  getDirectoryItemId(one) === getDirectoryItemId(other);

export const sortDirectory = <Item extends DirectoryItem>(items: Item[]): Item[] =>
  [...items].sort((one, other) => (doesDirectoryItemComeFirstThanPivot(other, one) ? -1 : 1));

/** Where an entry belongs in a sorted directory; null when it stands there already. */
function binarySearchOverDirectory(
  item: DirectoryItem,
  directory: DirectoryItem[],
  start = 0,
  end = directory.length,
): number | null {
  const middle = start + Math.floor((end - start) / 2);
  const pivot = directory[middle];
  if (!pivot) return directory.length;
  const comesFirst = doesDirectoryItemComeFirstThanPivot(pivot, item);
  if (end - start > 1) {
    return comesFirst
      ? binarySearchOverDirectory(item, directory, start, middle)
      : binarySearchOverDirectory(item, directory, middle, end);
  }
  if (directoryItemsAreEqual(pivot, item)) return null;
  return comesFirst ? middle : middle + 1;
}

/** Each app user stands once, in place of the phone's contacts that have their number. */
export function getSortedUniqueDeviceAndVantuContacts(
  vantuContacts: VantuContact[],
  deviceDirectory: DirectoryItem[],
): DirectoryItem[] {
  const userNumbers = new Set(vantuContacts.map((user) => user.phone_number));
  const directory = deviceDirectory.filter(
    (item) =>
      item.is_vantu_user ||
      !item.phone_numbers.some(({ number }) => userNumbers.has(formatContactPhoneForApi(number))),
  );
  for (const user of vantuContacts) {
    const place = binarySearchOverDirectory(user, directory);
    if (place !== null) directory.splice(place, 0, user);
  }
  return directory;
}

const section = (title = '', items: DirectoryItem[]) => (items.length ? [title, ...items] : []);

export const addSectionTitlesToDirectory = (directory: DirectoryItem[]): TitledDirectory => [
  ...section(
    templateTs1('userContactsAtVantuSectionTitle'),
    directory.filter((item) => item.is_vantu_user),
  ),
  ...section(
    templateTs1('userPhoneContactsSectionTitle'),
    directory.filter((item) => !item.is_vantu_user),
  ),
];
