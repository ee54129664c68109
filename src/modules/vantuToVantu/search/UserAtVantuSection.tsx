import { isPhoneNumberFromUSA } from '@/core/format/phone';
import type { DirectoryItem, VantuContact } from '@/domain/vantuToVantu/DirectoryItem';
import { isNewUserLinkageByUserName } from '../directory/isNewUserLinkageByUserName';
import { useOpenTransfer } from './useOpenTransfer';
import { VantuToVantuSearchResult } from './VantuToVantuSearchResult';

export interface UserAtVantuSectionProps {
  filteredDirectoryItems: DirectoryItem[];
  globalUserResponse?: VantuContact;
  searchValue: string;
}

/** A user name is easily mistyped, so a stranger found by one is verified before money moves. */
export function UserAtVantuSection(props: UserAtVantuSectionProps) {
  const { filteredDirectoryItems, searchValue } = props;
  const { navToInternalSend } = useOpenTransfer();
  if (!searchValue) return null;
  const pay = (user: VantuContact) =>
    navToInternalSend(user, {
      source: 'GlobalSearch',
      verifyRecipient:
        !isPhoneNumberFromUSA(searchValue) &&
        isNewUserLinkageByUserName(user.username, filteredDirectoryItems),
    });
  return (
    <VantuToVantuSearchResult
      user={props.globalUserResponse}
      onContactPress={pay}
      analytics={['SelectedContactCard', { section: 'AtVANTU' }]}
      testID="vantu-to-vantu-search-result"
    />
  );
}
