import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { useLoadEvent } from '@/core/analytics/AnalyticsProvider';
import { useLDFlag } from '@/core/flags/useLDFlag';
import { hasRoute } from '@/core/navigation/hasRoute';
import type { ProductType } from '@/core/products/productTypes';
import { useIsNewFrontDoorPresentationEnabled } from '../../stack/useOnboardingHeader';
import {
  type FrontDoorSwitches,
  getFrontDoorAnalyticsProperties,
  productsAtFrontDoor,
} from './frontDoorOffer';

/** Where the onboarding of each product begins. What has no route yet isn't offered. */
const ENTRIES: Partial<Record<ProductType, { v1?: string; v2: string }>> = {
  vantu_banking: { v1: 'OnboardingStartApplicationScreen', v2: 'OnboardBanking' },
  vantu_wallet: { v1: 'TamloOnboardingHomeAddressSearchScreen', v2: 'OnboardingWalletStack' },
  vantu_credit_insights: {
    v1: 'CreditScoreOnboardingStartApplicationScreen',
    v2: 'CreditScoreOnboarding',
  },
  vantu_credit_card: { v2: 'CreditCardOnboarding' },
};

/** What can be started with here. */
export function useFrontDoorOffer() {
  const navigation = useNavigation();
  const isV2 = useLDFlag('onboarding-front-door-v2', false);
  const isNewFrontDoorPresentationEnabled = useIsNewFrontDoorPresentationEnabled();
  const canStart = (product: ProductType) => {
    const route = ENTRIES[product]?.[isV2 ? 'v2' : 'v1'];
    return route !== undefined && hasRoute(navigation, route);
  };
  const isCreditCardFrontDoorOnboardingEnabled = canStart('vantu_credit_card');
  const isCreditScoreFrontDoorOnboardingEnabledV2 = canStart('vantu_credit_insights');

  const switches = useMemo(
    () => ({
      isNewFrontDoorPresentationEnabled,
      isCreditCardFrontDoorOnboardingEnabled,
      isCreditScoreFrontDoorOnboardingEnabledV2,
    }),
    [
      isNewFrontDoorPresentationEnabled,
      isCreditCardFrontDoorOnboardingEnabled,
      isCreditScoreFrontDoorOnboardingEnabledV2,
    ],
  );
  useFrontDoorLoadEvent(switches);
  return {
    isNewPresentation: isNewFrontDoorPresentationEnabled,
    products: productsAtFrontDoor(switches).filter(canStart),
    canActivateCard: hasRoute(navigation, 'OnboardingActivateCardDetails'),
  };
}

/** Tells analytics, at each visit, what the customer could choose from. */
function useFrontDoorLoadEvent(switches: FrontDoorSwitches) {
  const loaded = useMemo(
    () => ({ status: 'loaded' as const, properties: getFrontDoorAnalyticsProperties(switches) }),
    [switches],
  );
  useLoadEvent('FrontDoorScreen', loaded);
}
