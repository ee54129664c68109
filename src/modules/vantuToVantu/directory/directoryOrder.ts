/*
 * Gives directory entries one identity and one order, which sorting and the binary search must
 * share. Keys are remembered per object, so an entry must not be changed once it has been
 * compared.
 */
import type { DirectoryItem } from '@/domain/vantuToVantu/DirectoryItem';
import { getRecipientName } from './getRecipientName';
import { rememberPerItem } from './rememberPerItem';
import { toSearchText } from './toSearchText';

export const getDirectoryItemId = (item: DirectoryItem): string =>
  item.is_vantu_user ? `app:${item.username}` : `phone:${item.record_id}`;

/** By the name that is shown, those that begin with no letter last; the id sets namesakes apart. */
const sortKeyOf = rememberPerItem((item: DirectoryItem) => {
  const name = toSearchText(
    item.is_vantu_user ? getRecipientName({ vantuUser: item }).fullName : item.display_name,
  ).trim();
  // An app user "Ana" with the user name "ana1" gets 0, "ana" and "app:ana1" on three lines. A
  // line break sorts before a blank, so "ana" precedes "ana lopez".
  return [/^\p{L}/u.test(name) ? 0 : 1, name, getDirectoryItemId(item)].join('\n');
});

export const doesDirectoryItemComeFirstThanPivot = (pivot: DirectoryItem, item: DirectoryItem) =>
  sortKeyOf(item) < sortKeyOf(pivot);

export const directoryItemsAreEqual = (one: DirectoryItem, other: DirectoryItem) =>
  getDirectoryItemId(one) === getDirectoryItemId(other);

export const sortDirectory = <Item extends DirectoryItem>(items: Item[]): Item[] =>
  [...items].sort((one, other) => (doesDirectoryItemComeFirstThanPivot(other, one) ? -1 : 1));
