/*
 * Describes money movement screens to the navigator: tables that map route names to lazily loaded
 * components, and a factory for the options of the transfer screens. The options are functions, so
 * titles are looked up when they are asked for, from the strings that this module's imports have
 * registered by then. The keys are the route names listed in MoveMoneyRoutes, so the two must
 * change together.
 */
import { baseNavigationHeaderOptionsWithCloseButton } from '@/core/header/closeButtonHeaders';
import { baseNavigationHeaderOptions, screenOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferParams } from './routes';
import './strings';

/** A transfer lies over the screen that opened it, unless that screen wants it as its next page. */
export const transferScreenOptions =
  (titleKey: string) =>
  ({ route }: { route: { params?: object } }) => {
    // A route without params counts as an empty object, which makes it a modal that isn't
    // recurring.
    const { isModal = true, isRecurrent }: TransferParams = route.params ?? {};
    // The default transfer title holds even when the transfer repeats: with isRecurrent,
    // 'addMoneyScreenTitle' becomes "Recurring transfer", but 'transferDefaultTransferTitle' stays
    // "Transfer".
    const isRecurringTitle = isRecurrent && titleKey !== 'transferDefaultTransferTitle';
    return screenOptions({
      title: templateTs1(isRecurringTitle ? 'recurringTransferScreenTitle' : titleKey),
      header: isModal ? baseNavigationHeaderOptions : baseNavigationHeaderOptionsWithCloseButton,
      presentation: isModal ? 'containedModal' : undefined,
    });
  };

/** What stands around adding money. */
export const cardCheckScreens = {
  Checkout3ds: {
    screen: lazyScreen(() => import('./progress/Checkout3dsScreen'), 'Checkout3dsScreen'),
    options: () => screenOptions({ title: templateTs1('checkout3dsTitle') }),
  },
  LinkedAccountVerificationInfo: {
    screen: lazyScreen(
      () => import('./linkedAccounts/LinkedAccountVerificationInfoScreen'),
      'LinkedAccountVerificationInfoScreen',
    ),
    options: () => screenOptions({ title: templateTs1('linkedAccountVerificationInfoTitle') }),
  },
  HowToAddMoneyInterstitial: {
    screen: lazyScreen(
      () => import('./addMoney/HowToAddMoneyInterstitial'),
      'HowToAddMoneyInterstitial',
    ),
  },
};

/**
 * Shared by both screens below, which therefore bear the same title.
 */
const options = () => screenOptions({ title: templateTs1('linkedAccountsScreenTitle') });

export const linkedAccountsScreens = {
  LinkedAccounts: {
    screen: lazyScreen(
      () => import('./linkedAccounts/LinkedAccountsScreen'),
      'LinkedAccountsScreen',
    ),
    options,
  },
  LinkedAccountsPendingVerification: {
    screen: lazyScreen(
      () => import('./linkedAccounts/LinkedAccountsPendingVerificationScreen'),
      'LinkedAccountsPendingVerificationScreen',
    ),
    options,
  },
};

/**
 * The second argument of lazyScreen names the export to take from the imported module, so renaming
 * a screen component means changing the string here too.
 */
export const recurringTransferScreens = {
  RecurringTransfers: {
    screen: lazyScreen(
      () => import('./recurring/RecurringTransfersScreen'),
      'RecurringTransfersScreen',
    ),
    options: () => screenOptions({ title: templateTs1('recurringTransfersScreenTitle') }),
  },
  RecurringTransferDetails: {
    screen: lazyScreen(
      () => import('./recurring/RecurringTransferDetailsScreen'),
      'RecurringTransferDetailsScreen',
    ),
    options: () => screenOptions({ title: templateTs1('recurringTransferScreenTitle') }),
  },
};
