/*
 * Finds the offer for which a customer was brought here, by a link or a promotion, and opens its
 * details once both lists have loaded. Customers without access are sent through useOfferPress
 * instead, unless a promotion brought them. onClosed is called when the sheet is dismissed, or at
 * once on that other path, where no sheet of this component opens.
 */
import { useEffect, useEffectEvent } from 'react';
import { useSheet } from 'vantu-ui/organisms/actionSheet/useSheet';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useUserCampaigns } from '@/domain/points/pointsApi';
import { selectOfferAccess, useOfferPress } from '@/domain/rewards/offerAccess';
import type { RewardOfferTileItem } from '@/domain/rewards/offerTiles';
import { useGetRewardsOffersV2Query } from '@/domain/rewards/rewardsOffersApi';
import { RewardsOffersDetailsSheet } from '@/modules/rewards/offers/RewardsOffersDetailsSheet';
import type { GrovanePromotion } from '../routes';
import { getOffers } from '../trending/useRewardOffersCarouselOffers';

type Props = {
  /** A link's offer; nothing opens for one that has ended. */
  offerId?: string;
  promotion?: GrovanePromotion;
  onClosed: () => void;
};

/** Opens an offer for which the customer was brought here. */
export function AskedOfferSheet({ offerId, promotion, onClosed }: Props) {
  const userId = useAppSelector(selectUserId);
  const offers = useGetRewardsOffersV2Query({ userId }, { skip: !userId });
  const campaigns = useUserCampaigns();
  // A promotion takes precedence over a link's offer when both are given.
  const id = promotion?.offerId ?? offerId;
  // The listed offer is preferred, and the promotion's own data fills in when the lists lack it. A
  // link has no such substitute, so offer stays undefined and isReady false.
  const offer =
    getOffers(offers.data, campaigns.data).find((each) => each.id === id) ??
    (promotion && grovaneOffer(promotion));
  const { actionSheetRef, openSheet } = useSheet();
  // Waits for both queries even though a promotion could supply an offer at once; otherwise the
  // sheet might open with the substitute and miss the listed one.
  const isReady = offer !== undefined && !offers.isLoading && !campaigns.isLoading;
  const press = useOfferPress(openSheet);
  const isUsable = useAppSelector(selectOfferAccess) === 'use';
  const open = useEffectEvent(() => {
    // Whoever comes with a promotion has just opened the account for it.
    if (isUsable || promotion) return openSheet();
    if (offer) press(offer);
    onClosed();
  });
  // Runs when isReady turns true, not when access or the offer changes later; the effect event
  // reads their values of that moment.
  useEffect(() => {
    if (isReady) open();
  }, [isReady]);
  return (
    <RewardsOffersDetailsSheet actionSheetRef={actionSheetRef} offer={offer} onDismiss={onClosed} />
  );
}

/** Unlike Grovane's other offers it takes no Plus, and ends. */
const grovaneOffer = (promotion: GrovanePromotion): RewardOfferTileItem => ({
  type: 'EXPLODING',
  id: promotion.offerId,
  key: promotion.offerId,
  merchant: promotion.merchantName,
  merchantLogo: promotion.merchantLogo ?? '',
  offer: promotion.offerDetails ?? '',
  offerDetails: promotion.offerDetails ?? '',
  width: 0,
  height: 0,
});
