import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditBuilderDetailRoutes } from './routes';
import './titles';

const activity = () => import('./activity/CreditBuilderActivityScreens');
const cancelled = () => import('./closed/CancelledScreens');

type PlaceOf<Name extends keyof CreditBuilderDetailRoutes> = {
  route: { params: CreditBuilderDetailRoutes[Name] };
};

const WITHOUT_HEADER = { headerShown: false };

/** All about one credit builder account, by the name under which each page is opened. */
export const creditBuilderScreens = {
  CreditBuilderSettings: {
    screen: lazyScreen(
      () => import('./settings/CreditBuilderSettingsScreen'),
      'CreditBuilderSettingsScreen',
    ),
    options: { title: templateTs1('creditBuilderSettingsTitle') },
  },
  CreditBuilderAutopaySettings: {
    screen: lazyScreen(
      () => import('./settings/CreditBuilderAutopaySettingsScreen'),
      'CreditBuilderAutopaySettingsScreen',
    ),
    options: { title: templateTs1('creditBuilderAutopayScreenTitle') },
  },
  CreditBuilderAutopayAmount: lazyScreen(
    () => import('./settings/CreditBuilderAutopayAmountScreen'),
    'CreditBuilderAutopayAmountScreen',
  ),
  CreditBuilderPayoutMethod: lazyScreen(
    () => import('./accounts/CreditBuilderPayoutMethodScreen'),
    'CreditBuilderPayoutMethodScreen',
  ),
  CreditBuilderAccountSelection: lazyScreen(
    () => import('./accounts/AccountSelectionScreen'),
    'AccountSelectionScreen',
  ),
  CreditBuilderPaymentActivity: lazyScreen(activity, 'CreditBuilderPaymentActivityScreen'),
  CreditBuilderHistory: {
    screen: lazyScreen(() => import('./history/CreditBuilderHistory'), 'CreditBuilderHistory'),
    options: { title: templateTs1('creditBuilderHistoryTitle') },
  },
  CreditBuilderPreviousActivity: {
    screen: lazyScreen(activity, 'CreditBuilderPreviousActivityScreen'),
    options: ({ route }: PlaceOf<'CreditBuilderPreviousActivity'>) => ({
      title: route.params.navTitle,
    }),
  },
  CreditBuilderSetAsideFunds: {
    screen: lazyScreen(
      () => import('./setAside/CreditBuilderSetAsideFundsScreen'),
      'CreditBuilderSetAsideFundsScreen',
    ),
    options: {
      header: closeButtonHeaderWithAction('go-to-parent', ['CreditBuilderCBSetAsideFundsTaskX']),
    },
  },
  CreditBuilderAutoCancelled: {
    screen: lazyScreen(cancelled, 'CreditBuilderAutoCancelledScreen'),
    options: WITHOUT_HEADER,
  },
  CreditBuilderManualCancelled: {
    screen: lazyScreen(cancelled, 'CreditBuilderManualCancelledScreen'),
    options: WITHOUT_HEADER,
  },
  CreditBuilderBKDeceasedCancelled: {
    screen: lazyScreen(cancelled, 'CreditBuilderBKDeceasedCancelledScreen'),
    options: WITHOUT_HEADER,
  },
  CreditBuilderCustomErrorScreen: lazyScreen(
    () => import('./closed/CreditBuilderCustomErrorScreen'),
    'CreditBuilderCustomErrorScreen',
  ),
};
