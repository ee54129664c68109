import { Box } from 'vantu-ui/atoms/Box';
import { Layout } from 'vantu-ui/templates/Layout';
import { CashControlPointsBanner } from '@/components/CashControlPointsBanner';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useSayFound } from '@/core/search/useSayFound';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  addSectionTitlesToDirectory,
  getDirectoryItemId,
} from '@/domain/vantuToVantu/directory/sortedDirectory';
import { BelowContacts } from './BelowContacts';
import { PhoneNumberSheet } from './PhoneNumberSheet';
import { RecentContacts } from './RecentContacts';
import { UserContacts } from './UserContacts';
import { UserSearchBar } from './UserSearchBar';
import { usePickRecipient } from './usePickRecipient';
import { useRecipientSearch } from './useRecipientSearch';
import './strings';

const TEST_ID = 'vantu-to-vantu-search-screen';

/** Where a payment to someone begins. */
export function VantuToVantuRecipientSearchScreen() {
  const page = useRecipientSearch();
  const { contacts, searchValue, promo } = page;
  const { pick, numberSheet } = usePickRecipient();
  useSayFound(contacts.isLoading ? undefined : page.matches.map(getDirectoryItemId), searchValue);
  const showsShortcuts = !searchValue && !contacts.isLoading;
  const header = (
    <>
      {showsShortcuts && promo?.promoBannerText ? (
        <Box marginTop="tiny">
          <CashControlPointsBanner
            text={promo.promoBannerText}
            marginHorizontal="none"
            testID={`${TEST_ID}-promo`}
          />
        </Box>
      ) : null}
      {showsShortcuts && contacts.recentContacts.length ? (
        <RecentContacts contacts={contacts.recentContacts} onContactPress={pick} />
      ) : null}
      {contacts.hasFailed && !contacts.isLoading ? (
        <LoadFailedCard
          title={templateTs1('userContactsLoadFailed')}
          testID={`${TEST_ID}-contacts-failed`}
        />
      ) : null}
    </>
  );
  return (
    <Layout testID={TEST_ID}>
      <Box paddingVertical="xs">
        <UserSearchBar
          placeholder={templateTs1('userSearchPlaceholder')}
          isSearchLoading={page.globalSearch.isFetching}
          onChangeText={page.search}
          onSubmitEditting={page.search}
          onClearPress={() => page.search('')}
          onPressQRCode={page.openQRCode}
        />
      </Box>
      <UserContacts
        // What is found shows from its beginning, however far the list was scrolled.
        key={searchValue}
        items={contacts.isLoading ? [] : addSectionTitlesToDirectory(page.matches)}
        isNew={page.isNew}
        onPress={pick}
        header={header}
        footer={<BelowContacts {...page} />}
      />
      <PhoneNumberSheet {...numberSheet} />
    </Layout>
  );
}
