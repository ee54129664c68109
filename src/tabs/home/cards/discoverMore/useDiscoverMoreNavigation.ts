import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { Target } from '@/core/navigation/Target';
import { useCreditCardCrossSellEntryPoint } from '@/domain/creditCard/application/useCreditCardCrossSellEntryPoint';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import type { DiscoverMoreName } from './rows';

const TARGETS: Record<Exclude<DiscoverMoreName, 'CreditCard' | 'VantuCash'>, Target> = {
  CreditBuilder: [
    'CreditBuilderOnboarding',
    { screen: 'OnboardingCreditBuilderScreen', params: { hostScreen: 'HomeTab' } },
  ],
  CreditScore: ['CrossSell', { screen: 'ActivateCreditInsights' }],
  GlobalTransfer: ['GlobalTransfer', { screen: 'GlobalTransferCountrySelectScreen' }],
  Invest: ['Invest', { screen: 'InvestLanding' }],
  VantuCashPlus: ['MoveMoney', { screen: 'RedIdir', params: { showDisclosures: true } }],
  Crypto: ['CryptoStack', { screen: 'CryptoLanding' }],
  Wireless: ['Wireless', { screen: 'MarketingInterstitial' }],
  GRVFivePercent: ['CreditCardGRVPlusInterstitial'],
  PayLaterPurchasePower: ['PayLater', { screen: 'PayLaterPurchasePower' }],
};

/** Gives what opens the page that a row stands for. */
export function useDiscoverMoreNavigation() {
  const { navigate } = useNavigation<NavigationProp<ParamListBase>>();
  const openCreditCardOffer = useCreditCardCrossSellEntryPoint();
  const offerChecking = useCrossSellEntryPoint();
  return (name: DiscoverMoreName) => {
    if (name === 'CreditCard') openCreditCardOffer('DISCOVER_MORE');
    else if (name === 'VantuCash') void offerChecking({ trigger: 'DISCOVER_MORE_BANKING' });
    else navigate(...TARGETS[name]);
  };
}
