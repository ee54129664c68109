import { useState } from 'react';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { VantuContact } from '@/domain/vantuToVantu/DirectoryItem';
import { useIsContactSyncingEnabled } from '../contacts/useIsContactSyncingEnabled';
import { addSectionTitlesToDirectory } from '../directory/addSectionTitlesToDirectory';
import { filterDirectoryContacts } from '../directory/filterDirectoryContacts';
import { useGetVantuToVantuPromoTag } from '../onboarding/useGetVantuToVantuPromoTag';
import { isNewInThisSession } from './isNewInThisSession';
import { useDirectory } from './useDirectory';
import { useGlobalUserSearch } from './useGlobalUserSearch';
import { useSeenNewInternalContacts } from './useSeenNewInternalContacts';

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
    isNew: (user: VantuContact) => isNewInThisSession(user, seen),
    promo: getCashControlPromoTag()?.interstitialDetails,
    isContactSyncingEnabled: useIsContactSyncingEnabled(),
    openQRCode: useOpenRoute('MoveMoney', { screen: 'VantuToVantuScanQRCode' }),
  };
}
