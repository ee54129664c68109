import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useNewCards } from '@/domain/discover/seenCards';
import type { UserCampaigns } from '@/domain/points/endpoints';
import { useUserCampaigns } from '@/domain/points/pointsApi';
import type { RewardsOffersV2 } from '@/domain/rewards/endpoints';
import { selectOfferAccess } from '@/domain/rewards/offerAccess';
import {
  type RewardOfferTileItem,
  setAutomaticOffers,
  setCampaignVantuTapOffers,
  setFeaturedExplodingOffers,
  setFeaturedOptInOffers,
} from '@/domain/rewards/offerTiles';
import { useGetRewardsOffersV2Query } from '@/domain/rewards/rewardsOffersApi';
import { isFeatured } from '@/domain/rewards/showcaseOffers';
import { useHideDebitRewardsExperiment } from './useHideDebitRewardsExperiment';

type Options = { skip?: boolean; automaticMarkSeenOnAppBackground: boolean };

/** The offers that most customers look at, for those who can use them or open the account that it takes. */
export function useRewardOffersCarouselOffers(options: Options) {
  const userId = useAppSelector(selectUserId);
  const access = useAppSelector(selectOfferAccess);
  const skip = options.skip || access === 'none';
  const experiment = useHideDebitRewardsExperiment({ skip });
  const isIdle = skip || experiment.shouldHideRewardsForExperiment;
  const offers = useGetRewardsOffersV2Query({ userId }, { skip: isIdle || !userId });
  const campaigns = useUserCampaigns({ skip: isIdle });
  const isLoading =
    offers.isLoading ||
    // Without the campaigns, if they fail, the other offers still show, also while these are asked for again.
    (campaigns.isLoading && !campaigns.error) ||
    experiment.isEligibleForExperimentLoading;
  const trending = isIdle || isLoading ? [] : getTrendingOffers(offers.data, campaigns.data);
  return {
    ...useNewCards({
      carouselName: 'rewards',
      ids: trending.map(({ id }) => id),
      skip: isIdle || isLoading,
      automaticMarkSeenOnAppBackground: options.automaticMarkSeenOnAppBackground,
    }),
    isLoading,
    access,
    hasFailed: !isIdle && offers.isError && !offers.data && trending.length === 0,
    offers: trending,
  };
}

const SHOWN = 6;
const LAST = 10;

/** The most prominent first, of whatever kind. What gives this customer nothing for now isn’t praised. */
export const getTrendingOffers = (offers?: RewardsOffersV2, campaigns?: UserCampaigns) =>
  getOffers(offers, campaigns)
    .filter(({ usedUp }) => !usedUp)
    .filter(
      ({ id }) => !offers?.kard.offers.some((each) => each.offer_id === id && !isFeatured(each)),
    )
    .sort((one, other) => (one.featuredPriority ?? LAST) - (other.featuredPriority ?? LAST))
    .slice(0, SHOWN);

/** All offers that stand for themselves. */
export const getOffers = (
  offers?: RewardsOffersV2,
  campaigns?: UserCampaigns,
): RewardOfferTileItem[] => [
  ...setCampaignVantuTapOffers(campaigns?.vantu_tap_tiles),
  ...(offers
    ? [
        ...setFeaturedOptInOffers(offers.vantu_tap),
        ...setFeaturedExplodingOffers(offers.exploding),
        ...setAutomaticOffers(offers.kard),
      ]
    : []),
];
