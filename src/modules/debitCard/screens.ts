/*
 * Maps the names of the debit card's routes to their screens and header options. Each screen's
 * module is imported by a function, so its code can wait until the screen is needed. The names
 * have to match the keys of CardRoutes, by which other code navigates, and the string given to
 * lazyScreen has to match an export of the imported module.
 */
import { screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import './titles';

/**
 * Shared by the three PIN screens, which are exports of one module.
 */
const pinScreens = () => import('./activation/pinScreens');

/** The debit card's own screens, by the name under which they are opened. */
export const cardScreens = {
  CardDetails: {
    screen: lazyScreen(() => import('./details/CardDetailsScreen'), 'CardDetailsScreen'),
    // A function, so the title is looked up when the options are needed and not while this module
    // loads.
    options: () => screenOptions({ title: templateTs1('cardDetailsTitle') }),
  },
  VirtualCardDetails: {
    screen: lazyScreen(
      () => import('./virtualCard/VirtualCardDetailsScreen'),
      'VirtualCardDetailsScreen',
    ),
    options: () => screenOptions({ title: templateTs1('virtualCardDetailsTitle') }),
  },
  ReplaceCard: {
    screen: lazyScreen(() => import('./replace/ReplaceCardScreen'), 'ReplaceCardScreen'),
    options: () => screenOptions({ title: templateTs1('replaceCardTitle') }),
  },
  ReplaceDamagedCard: {
    screen: lazyScreen(() => import('./replace/reasonScreens'), 'ReplaceDamagedCardScreen'),
  },
  ReplaceMissingCard: {
    screen: lazyScreen(() => import('./replace/reasonScreens'), 'ReplaceMissingCardScreen'),
  },
  ReplaceStolenCard: {
    screen: lazyScreen(() => import('./replace/reasonScreens'), 'ReplaceStolenCardScreen'),
  },
  CardOnItsWay: {
    screen: lazyScreen(() => import('./replace/CardOnItsWayScreen'), 'CardOnItsWayScreen'),
  },
  ChangePin: { screen: lazyScreen(pinScreens, 'ChangePinScreen') },
  ChangePinWallet: { screen: lazyScreen(pinScreens, 'PinWalletScreen') },
  EnterRetailCardDetails: {
    screen: lazyScreen(
      () => import('./retailCard/EnterRetailCardDetailsScreen'),
      'EnterRetailCardDetailsScreen',
    ),
  },
  LinkedRetailCardSetPin: {
    screen: lazyScreen(pinScreens, 'LinkedRetailCardSetPinScreen'),
  },
  AddToWallet: {
    screen: lazyScreen(() => import('./deviceWallet/AddToWallet'), 'AddToWallet'),
  },
};
