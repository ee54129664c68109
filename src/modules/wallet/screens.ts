import { screenOptions } from '@/core/header/navigationHeader';
import { setStackScreens } from '@/core/navigation/hasRoute';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

const OWN_HEADER = { headerShown: false, animation: 'slide_from_bottom' } as const;

/** What opens over the tabs, by the name under which it is opened. */
export const walletScreens = {
  AddCardScreen: {
    screen: lazyScreen(() =>
      import('./addCard/WalletAddCard').then((module) => module.WalletAddCard),
    ),
    options: () => screenOptions({ title: templateTs1('walletAddCardTitle') }),
  },
  AddCardBillingAddress: {
    screen: lazyScreen(() =>
      import('./addCard/WalletBillingAddressConfirmationScreen').then(
        (module) => module.WalletBillingAddressConfirmationScreen,
      ),
    ),
    options: OWN_HEADER,
  },
  CardSettings: {
    screen: lazyScreen(() =>
      import('./settings/WalletCardSettings').then((module) => module.WalletCardSettings),
    ),
    options: () => screenOptions({ title: templateTs1('walletCardSettingsTitle') }),
  },
  EditCardBillingAddress: {
    screen: lazyScreen(() =>
      import('./settings/WalletEditCardBillingAddressScreen').then(
        (module) => module.WalletEditCardBillingAddressScreen,
      ),
    ),
    options: OWN_HEADER,
  },
  WalletTransactionDetails: {
    screen: lazyScreen(() =>
      import('./activity/WalletTransactionDetailsScreen').then(
        (module) => module.WalletTransactionDetailsScreen,
      ),
    ),
    options: () => screenOptions({ title: templateTs1('walletTransactionTitle') }),
  },
};

// Told before the stack itself loads: many places ask whether what they offer is there.
setStackScreens('Wallet', Object.keys(walletScreens));
