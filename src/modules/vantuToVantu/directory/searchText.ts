import { CONTACT_ALPHANUMERIC_AND_SPACE_FILTER } from '@/core/forms/schemas/patterns';

/** Without case, punctuation and accents, so that "lopez" finds "López". */
export const toSearchText = (text: string): string =>
  text
    .normalize('NFD')
    .replace(/\s/g, ' ')
    .replace(CONTACT_ALPHANUMERIC_AND_SPACE_FILTER, '')
    .toLowerCase();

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
