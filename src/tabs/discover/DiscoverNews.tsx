import { useEffect } from 'react';
import {
  selectIsCreditCardOnlyUser,
  selectIsPayLaterUserWithoutDDA,
} from '@/core/enrollments/enrollmentSelectors';
import { getSessionCount } from '@/core/session/sessionCount';
import { useAppSelector } from '@/core/store/hooks';
import { useCommunityPolls } from '@/domain/engagement/useBrazeContentCardOffer';
import { useNextBestActionCarouselCards } from './nextBestActions/useNextBestActionCarouselCards';
import { usePromosCarouselCards } from './promotions/usePromosCarouselCards';
import { useFeaturedShowcaseCards } from './showcase/useFeaturedShowcaseCards';
import { useRewardOffersCarouselOffers } from './trending/useRewardOffersCarouselOffers';

/** Finds out for the tab bar whether the customer would see something new here. Draws nothing. */
export function DiscoverNews({ onChange }: { onChange: (hasNews: boolean) => void }) {
  useCommunityPolls();
  const isPayLaterUser = useAppSelector(selectIsPayLaterUserWithoutDDA);
  const isCardUser = useAppSelector(selectIsCreditCardOnlyUser);
  // The cards aren't in front of the customer, so nothing counts as seen.
  const options = { skip: isPayLaterUser || isCardUser, automaticMarkSeenOnAppBackground: false };
  const userSessionCount = useAppSelector(getSessionCount);
  const hasNews = [
    useFeaturedShowcaseCards({ ...options, userSessionCount }),
    useNextBestActionCarouselCards(options),
    usePromosCarouselCards(options),
    useRewardOffersCarouselOffers(options),
  ].some(({ isNewContent }) => isNewContent);
  useEffect(() => onChange(hasNews), [hasNews, onChange]);
  return null;
}
