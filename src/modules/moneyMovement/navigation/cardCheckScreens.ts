/*
 * Lists three screens that accompany adding money, each with a loader and, for two of them, a
 * title. The imports sit inside functions, so loading this list doesn't itself load the screens.
 * Each loader picks the named export out of its module.
 */
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../progress/strings';

/** What stands around adding money. */
export const cardCheckScreens = {
  Checkout3ds: {
    screen: lazyScreen(() =>
      import('../progress/Checkout3dsScreen').then((module) => module.Checkout3dsScreen),
    ),
    // A function, so the title is looked up when the options are asked for and not while modules
    // load.
    options: () => screenOptions({ title: templateTs1('checkout3dsTitle') }),
  },
  LinkedAccountVerificationInfo: {
    screen: lazyScreen(() =>
      import('../linkedAccounts/LinkedAccountVerificationInfoScreen').then(
        (module) => module.LinkedAccountVerificationInfoScreen,
      ),
    ),
    options: () => screenOptions({ title: templateTs1('linkedAccountVerificationInfoTitle') }),
  },
  HowToAddMoneyInterstitial: {
    screen: lazyScreen(() =>
      import('../addMoney/HowToAddMoneyInterstitial').then(
        (module) => module.HowToAddMoneyInterstitial,
      ),
    ),
  },
};
