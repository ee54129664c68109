import type { RouteProp } from '@react-navigation/native';
import { screenOptions } from '@/core/header/navigationHeader';
import { renderL2ProductHeader } from '@/core/header/secondLevelHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditInsightsRoutes } from './routes';
import '@/domain/creditInsights/strings';
import './strings';

const factorScreens = () => import('./factors/ScoreFactorScreen');

const factorOptions = (name: string) =>
  screenOptions({
    presentation: 'containedModal',
    header: renderL2ProductHeader,
    customBackTitle: templateTs1('creditScore'),
    title: templateTs1(`scoreFactors${name}`),
    subtitle: templateTs1(`scoreFactors${name}Impact`),
  });

type DetailsPlace = { route: RouteProp<CreditInsightsRoutes, 'CreditScoreFactorDetails'> };

/** What explains a credit score, for the stack of the credit builder. */
export const creditInsightsScreens = {
  CreditScorePaymentHistory: {
    screen: lazyScreen(factorScreens, 'CreditScorePaymentHistoryScreen'),
    options: factorOptions('PaymentHistory'),
  },
  CreditScoreCreditUsage: {
    screen: lazyScreen(factorScreens, 'CreditScoreCreditUsageScreen'),
    options: factorOptions('CreditUsage'),
  },
  CreditScoreCreditAge: {
    screen: lazyScreen(factorScreens, 'CreditScoreCreditAgeScreen'),
    options: factorOptions('CreditAge'),
  },
  CreditScoreCreditChecks: {
    screen: lazyScreen(factorScreens, 'CreditScoreCreditChecksScreen'),
    options: factorOptions('RecentCredit'),
  },
  CreditScoreAvailableCredit: {
    screen: lazyScreen(factorScreens, 'CreditScoreAvailableCreditScreen'),
    options: factorOptions('AvailableCredit'),
  },
  CreditScoreFactorDetails: {
    screen: lazyScreen(
      () => import('./factors/CreditScoreFactorDetailsScreen'),
      'CreditScoreFactorDetailsScreen',
    ),
    options: ({ route }: DetailsPlace) =>
      screenOptions({
        header: renderL2ProductHeader,
        customBackTitle: templateTs1('creditScore'),
        title: route.params.item.label,
      }),
  },
  CreditScoreClosedAccounts: {
    screen: lazyScreen(
      () => import('./report/CreditScoreClosedAccountsScreen'),
      'CreditScoreClosedAccountsScreen',
    ),
    options: { title: templateTs1('closedAccounts') },
  },
  CreditInsightsVantageScoreInfo: lazyScreen(
    () => import('@/components/creditScore/about/VantageScoreInfoScreen'),
    'VantageScoreInfoScreen',
  ),
  CreditScoreFTUX: lazyScreen(
    () => import('./welcome/CreditScoreFTUXScreen'),
    'CreditScoreFTUXScreen',
  ),
};
