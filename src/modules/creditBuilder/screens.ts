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
    screen: lazyScreen(() =>
      import('./settings/CreditBuilderSettingsScreen').then(
        (module) => module.CreditBuilderSettingsScreen,
      ),
    ),
    options: { title: templateTs1('creditBuilderSettingsTitle') },
  },
  CreditBuilderAutopaySettings: {
    screen: lazyScreen(() =>
      import('./settings/CreditBuilderAutopaySettingsScreen').then(
        (module) => module.CreditBuilderAutopaySettingsScreen,
      ),
    ),
    options: { title: templateTs1('creditBuilderAutopayScreenTitle') },
  },
  CreditBuilderAutopayAmount: lazyScreen(() =>
    import('./settings/CreditBuilderAutopayAmountScreen').then(
      (module) => module.CreditBuilderAutopayAmountScreen,
    ),
  ),
  CreditBuilderPayoutMethod: lazyScreen(() =>
    import('./accounts/CreditBuilderPayoutMethodScreen').then(
      (module) => module.CreditBuilderPayoutMethodScreen,
    ),
  ),
  CreditBuilderAccountSelection: lazyScreen(() =>
    import('./accounts/AccountSelectionScreen').then((module) => module.AccountSelectionScreen),
  ),
  CreditBuilderPaymentActivity: lazyScreen(
    async () => (await activity()).CreditBuilderPaymentActivityScreen,
  ),
  CreditBuilderHistory: {
    screen: lazyScreen(() =>
      import('./history/CreditBuilderHistory').then((module) => module.CreditBuilderHistory),
    ),
    options: { title: templateTs1('creditBuilderHistoryTitle') },
  },
  CreditBuilderPreviousActivity: {
    screen: lazyScreen(async () => (await activity()).CreditBuilderPreviousActivityScreen),
    options: ({ route }: PlaceOf<'CreditBuilderPreviousActivity'>) => ({
      title: route.params.navTitle,
    }),
  },
  CreditBuilderSetAsideFunds: {
    screen: lazyScreen(() =>
      import('./setAside/CreditBuilderSetAsideFundsScreen').then(
        (module) => module.CreditBuilderSetAsideFundsScreen,
      ),
    ),
    options: {
      header: closeButtonHeaderWithAction('go-to-parent', ['CreditBuilderCBSetAsideFundsTaskX']),
    },
  },
  CreditBuilderAutoCancelled: {
    screen: lazyScreen(async () => (await cancelled()).CreditBuilderAutoCancelledScreen),
    options: WITHOUT_HEADER,
  },
  CreditBuilderManualCancelled: {
    screen: lazyScreen(async () => (await cancelled()).CreditBuilderManualCancelledScreen),
    options: WITHOUT_HEADER,
  },
  CreditBuilderBKDeceasedCancelled: {
    screen: lazyScreen(async () => (await cancelled()).CreditBuilderBKDeceasedCancelledScreen),
    options: WITHOUT_HEADER,
  },
  CreditBuilderCustomErrorScreen: lazyScreen(() =>
    import('./closed/CreditBuilderCustomErrorScreen').then(
      (module) => module.CreditBuilderCustomErrorScreen,
    ),
  ),
};
