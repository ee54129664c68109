/*
 * Maps route names to the screens around a card payment, each behind a dynamic import so that its
 * module isn't pulled in together with this table.
 */
import { screenOptions } from '@/core/header/screenOptions';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** What stands around adding money. */
export const cardCheckScreens = {
  Checkout3ds: {
    screen: lazyScreen(() =>
      import('./Checkout3dsScreen').then((module) => module.Checkout3dsScreen),
    ),
    // A function rather than a plain object, so the title is looked up when the options are asked
    // for, not while this module loads.
    options: () => screenOptions({ title: templateTs1('checkout3dsTitle') }),
  },
  LinkedAccountVerificationInfo: {
    screen: lazyScreen(() =>
      import('./LinkedAccountVerificationInfoScreen').then(
        (module) => module.LinkedAccountVerificationInfoScreen,
      ),
    ),
    options: () => screenOptions({ title: templateTs1('linkedAccountVerificationInfoTitle') }),
  },
  HowToAddMoneyInterstitial: {
    screen: lazyScreen(() =>
      import('./HowToAddMoneyInterstitial').then((module) => module.HowToAddMoneyInterstitial),
    ),
  },
};
