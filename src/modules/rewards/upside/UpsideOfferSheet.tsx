/*
 * Looks up the offer with the given id among those near a place, shows it in an action sheet, and
 * asks the parent to close once the list no longer has it. The id, the place and the sheet's ref
 * all belong to the parent.
 */
import { type Ref, useEffect } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { ActionSheet } from 'vantu-ui/organisms/actionSheet/ActionSheet';
import type { SheetHandle } from 'vantu-ui/organisms/actionSheet/useSheet';
import type { Coordinates } from '@/core/store/slices/userSlice';
import { useUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import { UpsideOfferDetails } from './UpsideOfferDetails';

type UpsideOfferSheetProps = {
  actionSheetRef: Ref<SheetHandle>;
  /** Kept while the sheet goes down. */
  offerId?: string;
  near?: Coordinates;
  closeSheet: () => void;
};

/** One of the offers nearby, over the page that lists them. It closes once the offer is over. */
export function UpsideOfferSheet(props: UpsideOfferSheetProps) {
  const { actionSheetRef, offerId, near, closeSheet } = props;
  // currentData is undefined while the offers of another place load, where data would still hold
  // the former list.
  const { currentData: offers } = useUpsideOffers(near, { skip: !offerId });
  const offer = offers?.find(({ offer_id }) => offer_id === offerId);
  // Offers that are undefined are not known yet, which is not the same as over; without that check
  // the sheet would close while loading.
  const isOver = offerId !== undefined && offers !== undefined && !offer;
  useEffect(() => {
    // closeSheet acts on the parent, so it is called from an effect and not during render.
    if (isOver) closeSheet();
  }, [isOver, closeSheet]);
  return (
    <ActionSheet
      actionSheetRef={actionSheetRef}
      enableDynamicSizing
      accessibilityLabel={offer?.merchant_name}
      analytics={['UpsideRewardsDetailsSheet', { offerId }]}
      testID="upside-offer-sheet"
    >
      <Box paddingHorizontal="gutter" paddingBottom="gutter">
        {offer && near ? <UpsideOfferDetails offer={offer} near={near} /> : null}
      </Box>
    </ActionSheet>
  );
}
