import { toSearchText } from 'vantu-ui/molecules/search/searchText';
import { formatContactPhoneForApi } from '@/core/format/phone';
import type { DirectoryItem, NonVantuContact, VantuContact } from '../endpoints';

/** Without spare blanks, and the marks of text direction that come with a copied phone number. */
export const cleanseContactSearch = (text: string): string =>
  text
    .replace(/[\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '')
    .replace(/\s+/g, ' ')
    .trimStart();

/** Works a text out once for each entry: an address book may have thousands. */
export function rememberPerItem<Item extends object>(toText: (item: Item) => string) {
  const texts = new WeakMap<Item, string>();
  return (item: Item): string => {
    const text = texts.get(item) ?? toText(item);
    texts.set(item, text);
    return text;
  };
}

/** Tells whether a query has all its words in the texts of an entry. */
export function searchIn<Item extends object>(textsOf: (item: Item) => string[]) {
  const searchTextOf = rememberPerItem((item: Item) => toSearchText(textsOf(item).join(' ')));
  return (item: Item, query: string) => {
    // The groups of a phone number belong together.
    const words = /^[\d ]+$/.test(query) ? [query.replaceAll(' ', '')] : query.split(' ');
    return words.every((word) => searchTextOf(item).includes(word));
  };
}

const searchVantuUserValue = searchIn((user: VantuContact) => [
  user.preferred_name,
  user.first_name,
  user.last_name,
  user.username,
  user.phone_number ?? '',
]);

const searchNonVantuContactValue = searchIn((contact: NonVantuContact) => [
  contact.display_name,
  contact.first_name,
  contact.last_name,
  ...contact.phone_numbers.map(({ number }) => formatContactPhoneForApi(number)),
]);

/** The query is a text as `toSearchText` leaves it. */
export const contactMatches = (item: DirectoryItem, query: string) =>
  item.is_vantu_user ? searchVantuUserValue(item, query) : searchNonVantuContactValue(item, query);

export function filterDirectoryContacts(search: string | undefined, directory: DirectoryItem[]) {
  const text = search?.trim();
  if (!text) return directory;
  if (text === '@') return directory.filter((item) => item.is_vantu_user);
  const query = toSearchText(text);
  return directory.filter((item) => contactMatches(item, query));
}
