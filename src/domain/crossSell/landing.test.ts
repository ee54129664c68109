import { getUTMsByEntryPoint } from './campaigns';
import type { DebitRewardOfferData, GrovaneOfferData } from './DebitRewardOfferData';
import type { CrossSellEntryPoint } from './entryPoint';
import { getPostDDACrossSellUXAction } from './landing';

const grovane: GrovaneOfferData = {
  offerId: 'g1',
  merchantName: 'Grovane',
  isVantuCashPlusGrovaneOffer: false,
  isVantuCashGrovanePromotion: false,
};
const forCashBack = (
  offer: Partial<DebitRewardOfferData> = {},
  grovaneOfferData?: Partial<GrovaneOfferData>,
): CrossSellEntryPoint => ({
  trigger: 'DEBIT_REWARDS',
  payload: {
    debitRewardOfferData: {
      merchantName: 'Corner Cafe',
      offerId: 'o1',
      offerData: {
        detail: '',
        grovaneOfferData: grovaneOfferData && { ...grovane, ...grovaneOfferData },
      },
      ...offer,
    },
  },
});
const discover = (params: object) => ({ params: { params: { screen: 'Discover', params } } });

test.each<[string, CrossSellEntryPoint, object]>([
  ['home', { trigger: 'CANCELLED_LOAN' }, { name: 'Landing', params: { screen: 'HomeTab' } }],
  ['the checkout', { trigger: 'TAMLO_ECOM' }, { name: 'WalletEcom' }],
  ['the merchant’s offer', forCashBack(), discover({ preActivateRuleId: 'o1' })],
  ['all offers', { trigger: 'DEBIT_REWARDS' }, discover({ triggerXSellFlowSuccess: true })],
  [
    'the promotion',
    forCashBack({}, { isVantuCashGrovanePromotion: true }),
    discover({ grovanePromotionXsell: { offerId: 'g1' } }),
  ],
  [
    'the paid tier that the offer belongs to',
    forCashBack({}, { isVantuCashPlusGrovaneOffer: true, isVantuCashGrovanePromotion: true }),
    { name: 'CrossSell', params: { screen: 'DirectDepositInterstitialCrossSell' } },
  ],
])('a new customer lands on %s that they came for', (_, entryPoint, route) => {
  expect(getPostDDACrossSellUXAction(entryPoint)).toMatchObject({
    showApprovedFeedback: true,
    route,
  });
});

test.each<[CrossSellEntryPoint, string | undefined]>([
  [{ trigger: 'CANCELLED_LOAN' }, 'X_SELL_TO_DDA_VIA_CANCELLED_LOAN'],
  [{ trigger: 'DISCOVER_TAB_CREDIT_SCORE' }, undefined],
  [{ trigger: 'DEBIT_REWARDS' }, 'X_SELL_TO_DDA_VIA_DISCOVER_DEBIT_REWARDS'],
  [
    forCashBack({ merchantName: 'GROVANE' }),
    'X_SELL_TO_DDA_VIA_DEBIT_REWARDS_GROVANE_CASH_BACK_TILE',
  ],
  [
    { trigger: 'POST_ONBOARDING', payload: { onboardingChannel: 'FRONT_DOOR' } },
    'X_SELL_TO_DDA_VIA_FRONT_DOOR',
  ],
  [{ trigger: 'POST_ONBOARDING', payload: { onboardingChannel: 'REFER_A_FRIEND' } }, undefined],
])('an application by %j counts for %s', (entryPoint, campaign) => {
  expect(getUTMsByEntryPoint(entryPoint)?.utm_content).toBe(campaign);
});
