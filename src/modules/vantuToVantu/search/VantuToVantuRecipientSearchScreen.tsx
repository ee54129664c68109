import { useHeaderHeight } from '@react-navigation/elements';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { Layout } from 'vantu-ui/templates/Layout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CashControlPointsBanner } from '@/modules/cashControl/promos/CashControlPointsBanner';
import { addSectionTitlesToDirectory } from '../directory/addSectionTitlesToDirectory';
import { PhoneNumberSheet } from './PhoneNumberSheet';
import { RecentContacts } from './RecentContacts';
import { UserContacts } from './UserContacts';
import { UserSearchBar } from './UserSearchBar';
import { usePickRecipient } from './usePickRecipient';
import { useRecipientSearch } from './useRecipientSearch';
import { VantuToVantuUserContactsListFooter } from './VantuToVantuUserContactsListFooter';
import './strings';

const TEST_ID = 'vantu-to-vantu-search-screen';

type Search = ReturnType<typeof useRecipientSearch>;

/** Where a payment to someone begins. */
export function VantuToVantuRecipientSearchScreen() {
  const page = useRecipientSearch();
  const { contacts, searchValue, promo } = page;
  const { pick, numberSheet } = usePickRecipient();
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
          title={templateTs1('userContactsLoadFailed') ?? ''}
          onRetry={contacts.retry}
          testID={`${TEST_ID}-contacts-failed`}
        />
      ) : null}
    </>
  );
  return (
    <Layout headerHeight={useHeaderHeight()} testID={TEST_ID}>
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

/** "No one found" is said only once the back end has said so. */
function BelowContacts({ contacts, globalSearch, matches, searchValue, ...page }: Search) {
  if (contacts.isLoading || (globalSearch.isFetching && !matches.length)) {
    return (
      <Card variant="flat" marginTop="m" aria-busy testID={`${TEST_ID}-loading`}>
        <SmallCell skeleton />
        {searchValue ? null : <SmallCell skeleton />}
      </Card>
    );
  }
  if (globalSearch.isError) {
    return (
      <LoadFailedCard
        title={templateTs1('userSearchFailed') ?? ''}
        onRetry={globalSearch.refetch}
        testID={`${TEST_ID}-search-failed`}
      />
    );
  }
  return (
    <>
      {searchValue || matches.length || contacts.hasFailed ? null : (
        <Card variant="flat" marginTop="m" marginBottom="none">
          <ListMessage
            title={templateTs1('userContactsEmptyTitle') ?? ''}
            text={templateTs1('userContactsEmptyText')}
          />
        </Card>
      )}
      <VantuToVantuUserContactsListFooter
        filteredDirectoryItems={matches}
        globalUserResponse={globalSearch.user}
        searchValue={searchValue}
        isContactSyncingEnabled={page.isContactSyncingEnabled}
        promoDisclaimer={page.promo?.disclaimer}
      />
    </>
  );
}
