import type { Target } from '@/core/navigation/Target';
import { useOpener, useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch } from '@/core/store/hooks';
import { addUTMS, type Utms } from '@/core/store/slices/utmsSlice';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import type { DiscoverMoreName } from './discoverMoreLooks';

const TARGETS: Partial<Record<DiscoverMoreName, Target>> = {
  CreditBuilder: [
    'CreditBuilderOnboarding',
    { screen: 'OnboardingCreditBuilderScreen', params: { hostScreen: 'HomeTab' } },
  ],
  CreditCard: ['CreditCardInAppOnboarding', { screen: 'CreditCardInAppOnboardingFOOCScreen' }],
  CreditScore: ['CrossSell', { screen: 'ActivateCreditInsights' }],
  VantuCash: ['CrossSell', { screen: 'DDACrossSellInterstitial' }],
  GlobalTransfer: ['GlobalTransfer', { screen: 'GlobalTransferCountrySelectScreen' }],
  Invest: ['Invest', { screen: 'InvestLanding' }],
  VantuCashPlus: ['MoveMoney', { screen: 'RedIdir', params: { showDisclosures: true } }],
  Crypto: ['CryptoStack', { screen: 'CryptoLanding' }],
  Wireless: ['Wireless', { screen: 'MarketingInterstitial' }],
  GRVFivePercent: ['CreditCardGRVPlusInterstitial'],
  PayLaterPurchasePower: ['PayLater', { screen: 'PayLaterPurchasePower' }],
};

/** Opens what a row stands for, and tells which rows lead to a screen that the app has. */
export function useDiscoverMoreNavigation() {
  const getOpen = useOpener();
  const openCreditCardOffer = useCreditCardCrossSellEntryPoint();
  const offerChecking = useCrossSellEntryPoint();
  const openerOf = (name: DiscoverMoreName) => {
    const target = TARGETS[name];
    return target && getOpen(target);
  };
  const open = (name: DiscoverMoreName) => {
    if (name === 'CreditCard') openCreditCardOffer('DISCOVER_MORE');
    else if (name === 'VantuCash') void offerChecking({ trigger: 'DISCOVER_MORE_BANKING' });
    else openerOf(name)?.();
  };
  return { canOpen: (name: DiscoverMoreName) => openerOf(name) !== undefined, open };
}

const toCreditCard = (utm_content: string): Utms => ({
  utm_source: 'tamlo',
  utm_medium: 'in_app',
  utm_campaign: 'x_sell_to_credit_card',
  utm_content,
});

const X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_MORE = toCreditCard('discover_more');
const X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_FEATURED_TILE = toCreditCard('discover_featured_tile');

const CAMPAIGNS = {
  DISCOVER_MORE: X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_MORE,
  FEATURE_TILE: X_SELL_TO_CREDIT_CARD_VIA_DISCOVER_FEATURED_TILE,
};

/** Opens the credit card offer, and keeps where the customer came from for the application. */
function useCreditCardCrossSellEntryPoint() {
  const dispatch = useAppDispatch();
  const open = useOpenRoute('CreditCardInAppOnboarding', {
    screen: 'CreditCardInAppOnboardingFOOCScreen',
    params: { goBack: true },
  });
  return (entry: keyof typeof CAMPAIGNS) => {
    dispatch(addUTMS(CAMPAIGNS[entry]));
    open?.();
  };
}
