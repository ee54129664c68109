import { screenOptions } from '@/core/header/screenOptions';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../navigation/strings';

const options = () => screenOptions({ title: templateTs1('linkedAccountsScreenTitle') });

export const linkedAccountsScreens = {
  LinkedAccounts: {
    screen: lazyScreen(() =>
      import('./LinkedAccountsScreen').then((module) => module.LinkedAccountsScreen),
    ),
    options,
  },
  LinkedAccountsPendingVerification: {
    screen: lazyScreen(() =>
      import('./LinkedAccountsPendingVerificationScreen').then(
        (module) => module.LinkedAccountsPendingVerificationScreen,
      ),
    ),
    options,
  },
};
