import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { hasRoute } from '@/core/navigation/hasRoute';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppDispatch } from '@/core/store/hooks';
import { addUTMS, type Utms } from '@/core/store/slices/utmsSlice';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import type { DiscoverMoreName } from './discoverMoreLooks';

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
  VantuCash: { route: 'CrossSell', screen: 'DDACrossSellInterstitial' },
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
  const offerChecking = useCrossSellEntryPoint();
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
    if (name === 'VantuCash') {
      void offerChecking({ trigger: 'DISCOVER_MORE_BANKING' });
      return;
    }
    const { route, screen, params } = target;
    navigation.navigate(route, screen ? { screen, params } : undefined);
  };
  return { canOpen, open };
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
