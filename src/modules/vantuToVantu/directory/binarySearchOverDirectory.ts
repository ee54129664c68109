/*
 * Halves the range from start up to, but not including, end until one entry is left, and places
 * the item beside it.
 */
import type { DirectoryItem } from '@/domain/vantuToVantu/DirectoryItem';
import { directoryItemsAreEqual, doesDirectoryItemComeFirstThanPivot } from './directoryOrder';

/** Where an entry belongs in a sorted directory; null when it stands there already. */
export function binarySearchOverDirectory(
  item: DirectoryItem,
  directory: DirectoryItem[],
  start = 0,
  end = directory.length,
): number | null {
  const middle = start + Math.floor((end - start) / 2);
  const pivot = directory[middle];
  // Only an empty directory has no pivot here, so the place is 0.
  if (!pivot) return directory.length;
  const comesFirst = doesDirectoryItemComeFirstThanPivot(pivot, item);
  if (end - start > 1) {
    // An equal pivot stays in the upper half, which lets the last step find it.
    return comesFirst
      ? binarySearchOverDirectory(item, directory, start, middle)
      : binarySearchOverDirectory(item, directory, middle, end);
  }
  if (directoryItemsAreEqual(pivot, item)) return null;
  return comesFirst ? middle : middle + 1;
}
