import { lazyScreen } from '@/core/navigation/lazyScreen';
import type { CrossSellScreens } from '../stack/screens';

/** What gives customers of other products their credit score. */
export const creditScoreScreens: CrossSellScreens = {
  ActivateCreditInsights: {
    component: lazyScreen(
      () => import('./ActivateCreditInsightsScreen'),
      'ActivateCreditInsightsScreen',
    ),
    header: 'creditScore',
  },
  CreditInsightsErrorScreen: {
    component: lazyScreen(() => import('./CreditInsightsErrorScreen'), 'CreditInsightsErrorScreen'),
    header: 'creditScore',
  },
};
