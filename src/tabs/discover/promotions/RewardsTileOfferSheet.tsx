import type { Ref } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TileOffer } from '@/domain/rewards/endpoints';
import { TileOfferDetails } from '@/modules/rewards/offers/TileOfferDetails';
import './strings';

type Props = {
  actionSheetRef: Ref<SheetHandle>;
  /** Kept while the sheet goes down. */
  offer?: TileOffer;
};

/** An offer that takes several steps. There is nothing to do for it here. */
export const RewardsTileOfferSheet = ({ actionSheetRef, offer }: Props) => (
  <ActionSheet
    actionSheetRef={actionSheetRef}
    enableDynamicSizing
    hasHeader
    headerText={templateTs1('rewardsOffersAboutCashRewardsSeePromoDetails')}
    analytics={['RewardsTileOfferSheet', { offerId: offer?.tile_offer_id }]}
    testID="rewards-tile-offer-sheet"
  >
    <Box paddingHorizontal="gutter" paddingBottom="gutter">
      {offer ? <TileOfferDetails offer={offer} /> : null}
    </Box>
  </ActionSheet>
);
