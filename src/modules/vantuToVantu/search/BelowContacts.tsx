import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/SmallCell';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { useRecipientSearch } from './useRecipientSearch';
import { VantuToVantuUserContactsListFooter } from './VantuToVantuUserContactsListFooter';
import './strings';

type Search = ReturnType<typeof useRecipientSearch>;

/** "No one found" is said only once the back end has said so. */
export function BelowContacts({ contacts, globalSearch, matches, searchValue, ...page }: Search) {
  if (contacts.isLoading || (globalSearch.isFetching && !matches.length)) {
    return (
      <Card variant="flat" marginTop="m" aria-busy testID="user-contacts-loading">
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
        testID="user-search-failed"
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
