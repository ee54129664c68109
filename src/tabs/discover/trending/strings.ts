import { addStrings } from '@/core/strings/stringTable';

addStrings({
  trendingOffersTitle: 'Trending cash back',
  trendingOffersSubtitle: 'For what you pay with your debit card.',
  trendingOffersXSellSubtitle: 'For what you pay with a Tamlo debit card.',
  trendingOffersFailed: 'We couldn’t load your offers',
  trendingOffersNearYou: 'See what’s near you',
  rewardsShowcaseHeader: 'Up to ${percentage} cash back, see all offers',
  rewardsShowcaseDescription: 'Up to ${percentage} cash back',
});
