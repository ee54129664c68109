import type { Target } from '@/core/navigation/Target';
import { useOpener } from '@/core/navigation/useOpenRoute';
import { useCreditCardCrossSellEntryPoint } from '@/domain/creditCard/application/useCreditCardCrossSellEntryPoint';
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
