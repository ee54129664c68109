import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CrossSellRoutes } from '../routes';
import './strings';

/** The button that tells more of the checking account, over its offer. */
export function useHowItWorks() {
  const navigation = useNavigation<NavigationProp<CrossSellRoutes>>();
  return {
    label: templateTs1('vantuCashLearnMore'),
    analytics: ['DDACrossSellLearnMoreButton'] as const,
    onPress: () => navigation.navigate('DDAHowItWorks'),
  };
}
