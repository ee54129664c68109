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
    screen: lazyScreen(async () => (await factorScreens()).CreditScorePaymentHistoryScreen),
    options: factorOptions('PaymentHistory'),
  },
  CreditScoreCreditUsage: {
    screen: lazyScreen(async () => (await factorScreens()).CreditScoreCreditUsageScreen),
    options: factorOptions('CreditUsage'),
  },
  CreditScoreCreditAge: {
    screen: lazyScreen(async () => (await factorScreens()).CreditScoreCreditAgeScreen),
    options: factorOptions('CreditAge'),
  },
  CreditScoreCreditChecks: {
    screen: lazyScreen(async () => (await factorScreens()).CreditScoreCreditChecksScreen),
    options: factorOptions('RecentCredit'),
  },
  CreditScoreAvailableCredit: {
    screen: lazyScreen(async () => (await factorScreens()).CreditScoreAvailableCreditScreen),
    options: factorOptions('AvailableCredit'),
  },
  CreditScoreFactorDetails: {
    screen: lazyScreen(() =>
      import('./factors/CreditScoreFactorDetailsScreen').then(
        (module) => module.CreditScoreFactorDetailsScreen,
      ),
    ),
    options: ({ route }: DetailsPlace) =>
      screenOptions({
        header: renderL2ProductHeader,
        customBackTitle: templateTs1('creditScore'),
        title: route.params.item.label,
      }),
  },
  CreditScoreClosedAccounts: {
    screen: lazyScreen(() =>
      import('./report/CreditScoreClosedAccountsScreen').then(
        (module) => module.CreditScoreClosedAccountsScreen,
      ),
    ),
    options: { title: templateTs1('closedAccounts') },
  },
  CreditInsightsVantageScoreInfo: lazyScreen(() =>
    import('@/components/creditScore/about/VantageScoreInfoScreen').then(
      (module) => module.VantageScoreInfoScreen,
    ),
  ),
  CreditScoreFTUX: lazyScreen(() =>
    import('./welcome/CreditScoreFTUXScreen').then((module) => module.CreditScoreFTUXScreen),
  ),
};
