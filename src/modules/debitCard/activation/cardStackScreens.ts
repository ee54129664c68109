/*
 * Maps route names to loaders for their screens. The imports sit inside functions, so loading this
 * map doesn't yet load the code of the screens.
 */
import { lazyScreen } from '@/core/navigation/lazyScreen';

/**
 * Three routes share this import; the module is evaluated once, and later calls get the same
 * instance.
 */
const pinScreens = () => import('./pinScreens');

/** What this module adds to the stack of the debit card. */
export const cardStackScreens = {
  ChangePin: { screen: lazyScreen(async () => (await pinScreens()).ChangePinScreen) },
  ChangePinWallet: { screen: lazyScreen(async () => (await pinScreens()).PinWalletScreen) },
  EnterRetailCardDetails: {
    screen: lazyScreen(() =>
      import('../retailCard/EnterRetailCardDetailsScreen').then(
        (module) => module.EnterRetailCardDetailsScreen,
      ),
    ),
  },
  LinkedRetailCardSetPin: {
    screen: lazyScreen(async () => (await pinScreens()).LinkedRetailCardSetPinScreen),
  },
  AddToWallet: {
    screen: lazyScreen(() =>
      import('../deviceWallet/AddToWallet').then((module) => module.AddToWallet),
    ),
  },
};
