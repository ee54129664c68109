/*
 * Adds the promotions' texts to the string table as a side effect of being imported, and exports
 * nothing. The single quotes matter: JavaScript leaves ${cashBack} and the like as they are, for
 * templateTs1 to fill in by name.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/core/strings/commonStrings';

addStrings({
  promoTilesCarouselTitle: 'Earn a bonus',
  promotionCardCTA: 'See details',
  vantuUpsCarouselGasRewardsSubHeader: 'Claim an offer, then pay with your debit card.',
  tamloReferralCardSubheader: 'You both get ${cashBack} once they spend ${minSpend}.',
  tamloReferralCardCTA: 'Share your link',

  rewardsOffersAboutCashRewardsSeePromoDetails: 'Offer details',
  rewardsOffersCouponSheetSubtitle: 'Until ${date}',
  rewardsOfferDetailSeeTermsBelowForDetails: 'See the terms',
  rewardsOffersOrMore: 'or more',
  rewardsPunchCardPaidSubTitle: '${checked} of ${target} so far',
  directDepositButton: 'Set up direct deposit',
  sendMoneyButton: 'Send money',
  cardSwitchButton: 'Switch your cards',
});
