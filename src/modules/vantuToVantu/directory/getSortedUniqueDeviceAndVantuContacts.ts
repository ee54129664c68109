/*
 * Merges app users into the phone's directory, which must already be sorted by directoryOrder for
 * the search to find the right places.
 */
import { formatContactPhoneForApi } from '@/core/format/phone';
import type { DirectoryItem, VantuContact } from '@/domain/vantuToVantu/DirectoryItem';
import { binarySearchOverDirectory } from './binarySearchOverDirectory';

/** Each app user stands once, in place of the phone's contacts that have their number. */
export function getSortedUniqueDeviceAndVantuContacts(
  vantuContacts: VantuContact[],
  deviceDirectory: DirectoryItem[],
): DirectoryItem[] {
  const userNumbers = new Set(vantuContacts.map((user) => user.phone_number));
  // The filter also makes a new array, so the splices below leave the caller's directory alone.
  const directory = deviceDirectory.filter(
    (item) =>
      item.is_vantu_user ||
      !item.phone_numbers.some(({ number }) => userNumbers.has(formatContactPhoneForApi(number))),
  );
  for (const user of vantuContacts) {
    // Null means that the user is already in the directory, so repeats are skipped.
    const place = binarySearchOverDirectory(user, directory);
    if (place !== null) directory.splice(place, 0, user);
  }
  return directory;
}
