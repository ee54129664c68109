/*
 * Lists the two linked account screens, each behind a deferred import that picks its component by
 * name.
 */
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * Shared by both screens, so they carry the same title; changing it here changes both.
 */
const options = () => screenOptions({ title: templateTs1('linkedAccountsScreenTitle') });

export const linkedAccountsScreens = {
  LinkedAccounts: {
    screen: lazyScreen(() =>
      import('../linkedAccounts/LinkedAccountsScreen').then(
        (module) => module.LinkedAccountsScreen,
      ),
    ),
    options,
  },
  LinkedAccountsPendingVerification: {
    screen: lazyScreen(() =>
      import('../linkedAccounts/LinkedAccountsPendingVerificationScreen').then(
        (module) => module.LinkedAccountsPendingVerificationScreen,
      ),
    ),
    options,
  },
};
