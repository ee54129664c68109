import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { isPhoneNumberFromUSA } from '@/core/format/phone';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DirectoryItem, VantuContact } from '@/domain/vantuToVantu/endpoints';
import { ContactCell } from './ContactCell';
import { ContactsTitle } from './UserContacts';
import { useOpenTransfer } from './useOpenTransfer';
import './strings';

export interface UserAtVantuSectionProps {
  filteredDirectoryItems: DirectoryItem[];
  globalUserResponse?: VantuContact;
  searchValue: string;
}

/** A user name is easily mistyped, so a stranger found by one is verified before money moves. */
export function UserAtVantuSection(props: UserAtVantuSectionProps) {
  const { filteredDirectoryItems, searchValue, globalUserResponse } = props;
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
      user={globalUserResponse}
      onContactPress={pay}
      analytics={['SelectedContactCard', { section: 'AtVANTU' }]}
      testID="vantu-to-vantu-search-result"
    />
  );
}

interface SearchResultProps {
  user?: VantuContact;
  onContactPress: (user: VantuContact) => void;
  analytics?: AnalyticsPair;
  testID: string;
}

/** What the search among all app users found. */
function VantuToVantuSearchResult(props: SearchResultProps) {
  const { user, testID, onContactPress, analytics } = props;
  return (
    <AnimatedBox disabledExiting aria-live="polite" testID={testID}>
      {user ? <ContactsTitle title={templateTs1('userContactAtVantu')} /> : null}
      <Card variant="flat" marginTop={user ? undefined : 'm'} marginBottom="none">
        {user ? (
          <ContactCell
            isVantuUser
            name={user.preferred_name}
            lastName={user.last_name}
            userName={user.username}
            onPress={() => onContactPress(user)}
            analytics={analytics}
            testID={`contact-cell-${user.username}`}
          />
        ) : (
          <SmallCell
            chevron={false}
            leftColumnSecondaryLabel={templateTs1('userContactSearchGlobalUser')}
            multilineSecondaryLabel
            testID={`${testID}-nobody`}
          />
        )}
      </Card>
    </AnimatedBox>
  );
}

/** Whether the app user is a stranger to the customer. */
export const isNewUserLinkageByUserName = (username: string, directory: DirectoryItem[]) =>
  !directory.some((item) => item.is_vantu_user && item.username === username);
