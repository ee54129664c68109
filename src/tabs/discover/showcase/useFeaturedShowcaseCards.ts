import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  type FeaturedShowcaseCard,
  getShowcaseCardsToDisplay,
} from '@/domain/discover/FeaturedShowcaseCard';
import { useNewCards } from '@/domain/discover/seenCards';
import {
  useDisplayPointsCashCrossSellPromoShowcaseCard,
  useDisplayPointsShowcaseCard,
} from '@/modules/points/featured/campaignCards';
import { useDisplayMilPointsGiveawayCard } from '@/modules/points/featured/useDisplayMilPointsGiveawayCard';
import { useDisplayReferAFriendCard } from '@/modules/points/featured/useDisplayReferAFriendCard';
import { cardsFor } from '../CardRule';
import { useCardActions } from '../useCardActions';
import { useDiscoverCustomer } from '../useDiscoverCustomer';
import { tiles } from './tiles';

type Options = {
  userSessionCount: number;
  automaticMarkSeenOnAppBackground: boolean;
  skip?: boolean;
};

/** What the app has for this customer in large tiles: all of them, and the few that have their turn. */
export function useFeaturedShowcaseCards(options: Options) {
  const { userSessionCount, skip = false, automaticMarkSeenOnAppBackground } = options;
  const points = usePointsTiles(skip);
  const { customer, isLoading: isCustomerLoading } = useDiscoverCustomer({ skip });
  const actions = useCardActions();

  const isLoading = points.isLoading || isCustomerLoading;
  const showcaseCards: FeaturedShowcaseCard[] = skip
    ? []
    : [...points.first, ...cardsFor(tiles, customer, actions), ...points.last];
  const displayedCards = getShowcaseCardsToDisplay(showcaseCards, userSessionCount);
  const { isNewContent, markCarouselTilesSeen: markCarouselCardsSeen } = useNewCards({
    carouselName: 'showcase',
    // The others have their turn later, and are news then.
    ids: displayedCards.map(({ promotionId }) => promotionId),
    skip: skip || isLoading,
    automaticMarkSeenOnAppBackground,
  });
  return { isLoading, showcaseCards, displayedCards, markCarouselCardsSeen, isNewContent };
}

/** Campaigns go before all products, and friends are for those who need nothing else. */
function usePointsTiles(skip: boolean) {
  const hasNoChecking = !useAppSelector(selectIsBankingActiveUser);
  const giveaway = useDisplayMilPointsGiveawayCard({ skip: skip || hasNoChecking });
  const powerUps = useDisplayPointsShowcaseCard({ skip });
  const cashOffer = useDisplayPointsCashCrossSellPromoShowcaseCard({ skip });
  const referral = useDisplayReferAFriendCard({ skip: skip || hasNoChecking });
  const isKnown = (card?: FeaturedShowcaseCard) => card !== undefined;
  return {
    isLoading: powerUps.isLoading || cashOffer.isLoading || referral.isLoading,
    first: [giveaway.card, ...powerUps.cards, cashOffer.card].filter(isKnown),
    last: [referral.card].filter(isKnown),
  };
}
