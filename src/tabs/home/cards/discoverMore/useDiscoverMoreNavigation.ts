import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { hasRoute } from '@/core/navigation/hasRoute';
import type { DiscoverMoreName } from './DiscoverMoreItem';
import { useCreditCardCrossSellEntryPoint } from './useCreditCardCrossSellEntryPoint';

type Target = { route: string; screen?: string; params?: object };

const TARGETS: Partial<Record<DiscoverMoreName, Target>> = {
  CreditBuilder: {
    route: 'CreditBuilderOnboarding',
    screen: 'OnboardingCreditBuilderScreen',
    params: { hostScreen: 'HomeTab' },
  },
  CreditCard: {
    route: 'CreditCardInAppOnboarding',
    screen: 'CreditCardInAppOnboardingFOOCScreen',
  },
  CreditScore: { route: 'CrossSell', screen: 'ActivateCreditInsights' },
  GlobalTransfer: { route: 'GlobalTransfer', screen: 'GlobalTransferCountrySelectScreen' },
  Invest: { route: 'Invest', screen: 'InvestLanding' },
  VantuCashPlus: { route: 'MoveMoney', screen: 'RedIdir', params: { showDisclosures: true } },
  Crypto: { route: 'CryptoStack', screen: 'CryptoLanding' },
  Wireless: { route: 'Wireless', screen: 'MarketingInterstitial' },
  GRVFivePercent: { route: 'CreditCardGRVPlusInterstitial' },
  PayLaterPurchasePower: { route: 'PayLater', screen: 'PayLaterPurchasePower' },
};

/** Opens what a row stands for, and tells which rows lead to a screen that the app has. */
export function useDiscoverMoreNavigation() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const openCreditCardOffer = useCreditCardCrossSellEntryPoint();
  const canOpen = (name: DiscoverMoreName) => {
    const target = TARGETS[name];
    return target !== undefined && hasRoute(navigation, target.route, target.screen);
  };
  const open = (name: DiscoverMoreName) => {
    const target = TARGETS[name];
    if (!target) return;
    if (name === 'CreditCard') {
      openCreditCardOffer('DISCOVER_MORE');
      return;
    }
    const { route, screen, params } = target;
    navigation.navigate(route, screen ? { screen, params } : undefined);
  };
  return { canOpen, open };
}
