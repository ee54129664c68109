/*
 * Narrows the directory to a search; a blank search gives back the same array.
 */
import type { DirectoryItem } from '@/domain/vantuToVantu/DirectoryItem';
import { contactMatches } from './contactMatches';
import { toSearchText } from './toSearchText';

export function filterDirectoryContacts(search: string | undefined, directory: DirectoryItem[]) {
  const text = search?.trim();
  if (!text) return directory;
  // This must come before toSearchText, which strips punctuation.
  if (text === '@') return directory.filter((item) => item.is_vantu_user);
  const query = toSearchText(text);
  return directory.filter((item) => contactMatches(item, query));
}
