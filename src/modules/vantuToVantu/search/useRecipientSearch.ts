/*
 * Gathers what a recipient search shows. One trimmed text drives two lookups: a filter over the
 * customer's own directory and a query among all app users, which runs just for text shaped like a
 * user name or a US number. The directory also feeds the record of new app users, and that record
 * answers isNew.
 */
import { useState } from 'react';
import { formatContactPhoneForApi, isPhoneNumberFromUSA } from '@/core/format/phone';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { filterDirectoryContacts } from '@/domain/vantuToVantu/directory/contactSearch';
import { addSectionTitlesToDirectory } from '@/domain/vantuToVantu/directory/sortedDirectory';
import type { VantuContact } from '@/domain/vantuToVantu/endpoints';
import { useFindVantuToVantuUserQuery } from '@/domain/vantuToVantu/vantuToVantuApi';
import { useIsContactSyncingEnabled } from '../contacts/contactsAccess';
import { useGetVantuToVantuPromoTag } from '../onboarding/useGetVantuToVantuPromoTag';
import { useDirectory } from './useDirectory';
import { isNewInThisSession, useSeenNewInternalContacts } from './useSeenNewInternalContacts';

export function useRecipientSearch() {
  const userId = useAppSelector(selectUserId);
  const [text, setText] = useState('');
  const searchValue = text.trim();
  const contacts = useDirectory(userId);
  const seen = useSeenNewInternalContacts(addSectionTitlesToDirectory(contacts.directory));
  const { getCashControlPromoTag } = useGetVantuToVantuPromoTag();
  return {
    searchValue,
    search: setText,
    contacts,
    matches: filterDirectoryContacts(searchValue, contacts.directory),
    globalSearch: useGlobalUserSearch(userId, searchValue),
    // Binds the record read above, so that callers need to pass no more than the user.
    isNew: (user: VantuContact) => isNewInThisSession(user, seen),
    promo: getCashControlPromoTag()?.interstitialDetails,
    isContactSyncingEnabled: useIsContactSyncingEnabled(),
    openQRCode: useOpenRoute('MoveMoney', { screen: 'VantuToVantuScanQRCode' }),
  };
}

const USER_NAME = /^@?(\w[\w.-]*)$/;

/** What the back end is asked; nothing for a text that is neither a user name nor a number. */
const toSearch = (text: string) =>
  isPhoneNumberFromUSA(text)
    ? formatContactPhoneForApi(text)
    : USER_NAME.exec(text)?.[1]?.toLowerCase();

/** Looks among all app users. The answer to an earlier text never stands for this one. */
function useGlobalUserSearch(userId: string, text: string) {
  // An empty search stands for "nothing to ask" and makes the query skip.
  const search = toSearch(text) ?? '';
  // currentData is empty while a new argument loads, whereas data would still hold the result for
  // the previous text.
  const { currentData, isFetching, isError } = useFindVantuToVantuUserQuery(
    { userId, search },
    { skip: !search },
  );
  // A null answer becomes undefined, so callers have one value to test for when no user is there.
  return { user: currentData ?? undefined, isFetching, isError };
}
