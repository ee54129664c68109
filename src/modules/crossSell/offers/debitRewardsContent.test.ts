import type { DebitRewardOfferData } from '@/domain/crossSell/DebitRewardOfferData';
import { getDRXSellInterstitialContent } from './debitRewardsContent';

const disclaimers = { cash_back_as_points: ['paid as points'], offer_term: ['for a while'] };

const offerOf = (
  merchantName: string,
  detail: string,
  grovane?: Partial<NonNullable<DebitRewardOfferData['offerData']['grovaneOfferData']>>,
): DebitRewardOfferData => ({
  merchantName,
  offerId: '1',
  offerData: {
    detail,
    grovaneOfferData: grovane && {
      offerId: '',
      merchantName,
      isVantuCashPlusGrovaneOffer: false,
      isVantuCashGrovanePromotion: false,
      ...grovane,
    },
  },
});

const both = { isVantuCashPlusGrovaneOffer: true, isVantuCashGrovanePromotion: true };
const promotion = { isVantuCashGrovanePromotion: true };

test.each([
  [
    'another merchant',
    offerOf('Corner Coffee', '5% back'),
    /5% back at Corner Coffee/,
    'checking account',
  ],
  ['3% without more', offerOf('Grovane', '3% back'), /3% back at Grovane, up to \$150/, 'points'],
  ['both kinds', offerOf('Grovane', '', both), /up to \$150 a month/, 'points'],
  ['10% without more', offerOf('Grovane', '10% back'), /10% back .* up to \$200/, 'while'],
  [
    'a promotion with a cap of its own',
    offerOf('Grovane', '', { ...promotion, cashbackPercentage: '12%', cashbackCap: '$75' }),
    /12% back .* up to \$75/,
    'while',
  ],
])('%s says what it gives, and its own small print', (_case, data, subtitle, smallPrint) => {
  const content = getDRXSellInterstitialContent(data, disclaimers);
  expect(content.subtitle).toMatch(subtitle);
  expect(JSON.stringify(content.disclaimer)).toContain(smallPrint);
});

test.each(['13% back', '0.3% back', '110% back', 'Free delivery'])(
  'nothing is promised of an offer that isn’t known: %s',
  (detail) => {
    expect(getDRXSellInterstitialContent(offerOf('Grovane', detail), disclaimers)).toEqual({});
  },
);
