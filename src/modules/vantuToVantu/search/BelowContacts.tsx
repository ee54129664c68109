/*
 * Chooses what stands under the list of contacts, from the state of the contact load and of the
 * back end's search. The order of the checks matters: loading comes first, then a failed search,
 * and only then the empty notice and the footer. The footer in turn shows either the section for a
 * user found by name, or the contact sync task and the campaign's disclaimer. The matches aren't
 * drawn as a list here; they help to decide.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { CampaignDisclaimer } from '@/components/points/CampaignDisclaimer';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CampaignDisclaimerPart } from '@/domain/points/endpoints';
import { SyncContactsTask } from '../contacts/SyncContactsTask';
import {
  isNewUserLinkageByUserName,
  UserAtVantuSection,
  type UserAtVantuSectionProps,
} from './UserAtVantuSection';
import type { useRecipientSearch } from './useRecipientSearch';
import './strings';

type Search = ReturnType<typeof useRecipientSearch>;

/** "No one found" is said only once the back end has said so. */
export function BelowContacts({
  contacts,
  globalSearch,
  matches,
  searchValue,
  isContactSyncingEnabled,
  promo,
}: Search) {
  // A running search holds the footer back only while nothing matches: with 0 matches the skeleton
  // shows, with 1 the footer does, provided the contacts themselves have loaded.
  if (contacts.isLoading || (globalSearch.isFetching && !matches.length)) {
    return (
      <Card variant="flat" marginTop="m" aria-busy testID="user-contacts-loading">
        <SmallCell skeleton />
        {searchValue ? null : <SmallCell skeleton />}
      </Card>
    );
  }
  // Takes the place of the footer even when some contacts match.
  if (globalSearch.isError) {
    return <LoadFailedCard title={templateTs1('userSearchFailed')} testID="user-search-failed" />;
  }
  return (
    <>
      {searchValue || matches.length || contacts.hasFailed ? null : (
        <Card variant="flat" marginTop="m" marginBottom="none">
          <ListMessage
            title={templateTs1('userContactsEmptyTitle')}
            text={templateTs1('userContactsEmptyText')}
          />
        </Card>
      )}
      <VantuToVantuUserContactsListFooter
        filteredDirectoryItems={matches}
        globalUserResponse={globalSearch.user}
        searchValue={searchValue}
        isContactSyncingEnabled={isContactSyncingEnabled}
        promoDisclaimer={promo?.disclaimer}
      />
    </>
  );
}

interface ListFooterProps extends UserAtVantuSectionProps {
  isContactSyncingEnabled: boolean;
  promoDisclaimer?: CampaignDisclaimerPart[];
}

function VantuToVantuUserContactsListFooter(props: ListFooterProps) {
  const { isContactSyncingEnabled, promoDisclaimer, ...search } = props;
  const { filteredDirectoryItems: listed, globalUserResponse: found } = search;
  // A contact of a like name must not hide the one who has just this user name.
  const isAnswered = found
    ? !isNewUserLinkageByUserName(found.username, listed)
    : listed.length > 0;
  // With 1 contact listed and no user found, the search counts as answered and the section stays
  // away. With a found user whom the helper calls new to the list, it shows in spite of that
  // contact. Without a search value the footer below is used whatever was found.
  if (search.searchValue && !isAnswered) return <UserAtVantuSection {...search} />;
  return (
    <Box paddingTop="l" paddingHorizontal="s" gap="s">
      {isContactSyncingEnabled ? <SyncContactsTask /> : null}
      <CampaignDisclaimer
        disclaimer={promoDisclaimer}
        event="CashControlFooterDisclaimerLink"
        testID="vantu-to-vantu-search-screen-bonus-disclaimer"
      />
    </Box>
  );
}
