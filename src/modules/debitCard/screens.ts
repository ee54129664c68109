import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

const pinScreens = () => import('./activation/pinScreens');

/** The debit card's own screens, by the name under which they are opened. */
export const cardScreens = {
  CardDetails: {
    screen: lazyScreen(() =>
      import('./details/CardDetailsScreen').then((module) => module.CardDetailsScreen),
    ),
    options: () => screenOptions({ title: templateTs1('cardDetailsTitle') }),
  },
  VirtualCardDetails: {
    screen: lazyScreen(() =>
      import('./virtualCard/VirtualCardDetailsScreen').then(
        (module) => module.VirtualCardDetailsScreen,
      ),
    ),
    options: () => screenOptions({ title: templateTs1('virtualCardDetailsTitle') }),
  },
  ReplaceCard: {
    screen: lazyScreen(() =>
      import('./replace/ReplaceCardScreen').then((module) => module.ReplaceCardScreen),
    ),
    options: () => screenOptions({ title: templateTs1('replaceCardTitle') }),
  },
  ReplaceDamagedCard: {
    screen: lazyScreen(() =>
      import('./replace/reasonScreens').then((module) => module.ReplaceDamagedCardScreen),
    ),
  },
  ReplaceMissingCard: {
    screen: lazyScreen(() =>
      import('./replace/reasonScreens').then((module) => module.ReplaceMissingCardScreen),
    ),
  },
  ReplaceStolenCard: {
    screen: lazyScreen(() =>
      import('./replace/reasonScreens').then((module) => module.ReplaceStolenCardScreen),
    ),
  },
  CardOnItsWay: {
    screen: lazyScreen(() =>
      import('./replace/CardOnItsWayScreen').then((module) => module.CardOnItsWayScreen),
    ),
  },
  ChangePin: { screen: lazyScreen(async () => (await pinScreens()).ChangePinScreen) },
  ChangePinWallet: { screen: lazyScreen(async () => (await pinScreens()).PinWalletScreen) },
  EnterRetailCardDetails: {
    screen: lazyScreen(() =>
      import('./retailCard/EnterRetailCardDetailsScreen').then(
        (module) => module.EnterRetailCardDetailsScreen,
      ),
    ),
  },
  LinkedRetailCardSetPin: {
    screen: lazyScreen(async () => (await pinScreens()).LinkedRetailCardSetPinScreen),
  },
  AddToWallet: {
    screen: lazyScreen(() =>
      import('./deviceWallet/AddToWallet').then((module) => module.AddToWallet),
    ),
  },
};
