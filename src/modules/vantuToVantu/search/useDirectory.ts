import { createSelector } from '@reduxjs/toolkit';
import { useAppSelector } from '@/core/store/hooks';
import { EMPTY_ARRAY } from '@/core/store/selectors';
import { selectDeviceContacts } from '@/core/store/slices/appSelectors';
import { selectUserEnabledForExternalSend } from '@/domain/bankingUser/bankingFeatureSelectors';
import {
  getSortedUniqueDeviceAndVantuContacts,
  sortDirectory,
} from '@/domain/vantuToVantu/directory/sortedDirectory';
import {
  mapRecentContactsToVantuContacts,
  transformDeviceContactToNonVantuContact,
} from '@/domain/vantuToVantu/directory/toDirectoryItems';
import {
  useGetVantuToVantuRecentContactsQuery,
  useGetVantuToVantuUserContactsQuery,
} from '@/domain/vantuToVantu/vantuToVantuApi';

/** Sorted once for each reading of the address book, and only for those who may pay by number. */
const selectDeviceDirectory = createSelector(
  [selectDeviceContacts, selectUserEnabledForExternalSend],
  ({ contacts }, canPayByNumber) =>
    canPayByNumber ? sortDirectory(contacts.map(transformDeviceContactToNonVantuContact)) : [],
);

/** All whom the customer knows. The recent ones are a shortcut, and not missed when they fail. */
export function useDirectory(userId: string) {
  const fresh = { refetchOnMountOrArgChange: true };
  const users = useGetVantuToVantuUserContactsQuery({ userId }, fresh);
  const recent = useGetVantuToVantuRecentContactsQuery({ userId }, fresh);
  const deviceDirectory = useAppSelector(selectDeviceDirectory);
  const { data: userContacts = EMPTY_ARRAY } = users;
  const directory = getSortedUniqueDeviceAndVantuContacts(userContacts, deviceDirectory);
  return {
    directory,
    recentContacts: mapRecentContactsToVantuContacts(recent.data ?? []),
    // Rows that came later would move others under the finger.
    isLoading: (users.isFetching && !users.data) || recent.isLoading,
    hasFailed: users.isError && !users.data,
  };
}
