import { Box } from 'vantu-ui/atoms/Box';
import { CashControlBonusDetailsDisclaimer } from '@/components/cashControlPromos/CashControlBonusDetailsDisclaimer';
import type { CampaignDisclaimerPart } from '@/domain/points/endpoints';
import { SyncContactsTask } from '../contacts/SyncContactsTask';
import { isNewUserLinkageByUserName } from '../directory/isNewUserLinkageByUserName';
import { UserAtVantuSection, type UserAtVantuSectionProps } from './UserAtVantuSection';

interface ListFooterProps extends UserAtVantuSectionProps {
  isContactSyncingEnabled: boolean;
  promoDisclaimer?: CampaignDisclaimerPart[];
}

export function VantuToVantuUserContactsListFooter(props: ListFooterProps) {
  const { isContactSyncingEnabled, promoDisclaimer, ...search } = props;
  const { filteredDirectoryItems: listed, globalUserResponse: found } = search;
  // A contact of a like name must not hide the one who has just this user name.
  const isAnswered = found
    ? !isNewUserLinkageByUserName(found.username, listed)
    : listed.length > 0;
  if (search.searchValue && !isAnswered) return <UserAtVantuSection {...search} />;
  return (
    <Box paddingTop="l" paddingHorizontal="s" gap="s">
      {isContactSyncingEnabled ? <SyncContactsTask /> : null}
      <CashControlBonusDetailsDisclaimer
        disclaimer={promoDisclaimer}
        testID="vantu-to-vantu-search-screen-bonus-disclaimer"
      />
    </Box>
  );
}
