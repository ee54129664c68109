/*
 * Maps the crypto routes to their screens and decides what header each has and where its close
 * button leads. A screen given without options takes the stack-wide title and background; options
 * given beside a screen override these for that screen. Steps of the application share
 * askBeforeLeaving, while the confirmation and history pages choose their way out from the route's
 * params. The order provider wraps the whole stack, so moving between its pages doesn't lose the
 * pending order.
 */
import { closeButtonHeaderWithCustomPress } from '@/core/header/closeButtonHeaders';
import { screenOptions } from '@/core/header/navigationHeader';
import { DIALOG_PAGE } from '@/core/navigation/dialogPage';
import { makeStack } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CryptoOrderManagerProvider } from './CryptoOrderManager';
import { CryptoDetailsScreen } from './coin/CryptoDetailsScreen';
import { CryptoInfoScreen } from './coin/CryptoInfoScreen';
import { CryptoCrossSellInterstitialScreen } from './crossSell/CryptoCrossSellInterstitialScreen';
import { CryptoTransactionDetailsScreen } from './history/CryptoTransactionDetailsScreen';
import { CryptoTransactionHistoryScreen } from './history/CryptoTransactionHistoryScreen';
import { CryptoAssetSelectionScreen } from './landing/CryptoAssetSelectionScreen';
import { CryptoLandingScreen } from './landing/CryptoLandingScreen';
import { CryptoSettingsScreen } from './landing/CryptoSettingsScreen';
import { CryptoAgreementsScreen } from './onboarding/CryptoAgreementsScreen';
import { CryptoOnboardingEntranceScreen } from './onboarding/CryptoOnboardingEntranceScreen';
import { CryptoEmailOTPScreen, CryptoEmailUpdateScreen } from './onboarding/emailScreens';
import {
  CryptoDeclinedApplicationScreen,
  CryptoExitSpeedBumpModal,
  CryptoOnboardingGenericError,
  CryptoPendingApplicationScreen,
} from './onboarding/outcomeScreens';
import { CryptoAmountEntryScreen } from './order/CryptoAmountEntryScreen';
import { CryptoOrderConfirmationScreen } from './order/CryptoOrderConfirmationScreen';
import { CryptoOrderErrorScreen } from './order/CryptoOrderErrorScreen';
import { CryptoOrderReviewScreen } from './order/CryptoOrderReviewScreen';
import { CryptoRecurringBuysBuyScreen } from './recurring/CryptoRecurringBuysBuyScreen';
import { CryptoRecurringBuysScreen } from './recurring/CryptoRecurringBuysScreen';
import { CryptoRecurringBuyTransactionDetailsScreen } from './recurring/CryptoRecurringBuyTransactionDetailsScreen';
import type { CryptoNavigation, CryptoRoutes } from './routes';
import '@/core/products/productStrings';
import './history/strings';
import './landing/strings';
import './recurring/strings';

/** The header of an application's steps. */
const askBeforeLeaving =
  (event: string, way?: { showHeaderLeft: boolean }) =>
  ({ navigation }: { navigation: Pick<CryptoNavigation, 'navigate'> }) => ({
    header: closeButtonHeaderWithCustomPress({
      ...way,
      // Opens the dialog over the current step rather than leaving it, so the step is still there
      // for a customer who stays. The event only goes to analytics: the email steps pass a text
      // equal to the route's name, but changing it would not change where the button leads.
      onPress: () => navigation.navigate('CryptoExitSpeedbumpModal'),
      analytics: [event],
    }),
  });

/** Coins: their prices, what the customer has of them, and how they are bought and sold. */
export const CryptoStack = makeStack<CryptoRoutes>(
  {
    CryptoLanding: CryptoLandingScreen,
    CryptoCrossSellInterstitial: CryptoCrossSellInterstitialScreen,
    CryptoAssetSelection: CryptoAssetSelectionScreen,
    CryptoSettings: {
      screen: CryptoSettingsScreen,
      options: { title: templateTs1('cryptoSettingsTitle') },
    },
    CryptoRecurringBuys: {
      screen: CryptoRecurringBuysScreen,
      // The params may be absent, hence the optional access. Without the flag the empty object
      // leaves the stack's own title in place; with it, the page gets the title for recurring
      // buys.
      options: ({ route }) =>
        route.params?.fromTransactionDetails
          ? { title: templateTs1('cryptoRecurringBuysScreenTitle') }
          : {},
    },
    CryptoRecurringBuysBuy: CryptoRecurringBuysBuyScreen,
    CryptoRecurringBuyTransactionDetails: CryptoRecurringBuyTransactionDetailsScreen,
    CryptoOnboardingEntrance: {
      screen: CryptoOnboardingEntranceScreen,
      // Nothing has been filled in at the entrance, so closing goes straight back one page,
      // without the dialog that the later steps open.
      options: ({ navigation }) => ({
        header: closeButtonHeaderWithCustomPress({
          onPress: navigation.goBack,
          analytics: ['CryptoOnboardingEntranceExitButton'],
        }),
      }),
    },
    CryptoEmailOTP: {
      screen: CryptoEmailOTPScreen,
      options: askBeforeLeaving('CryptoExitSpeedbumpModal', { showHeaderLeft: true }),
    },
    CryptoUpdateEmail: {
      screen: CryptoEmailUpdateScreen,
      options: askBeforeLeaving('CryptoExitSpeedbumpModal', { showHeaderLeft: true }),
    },
    CryptoAgreements: {
      screen: CryptoAgreementsScreen,
      options: askBeforeLeaving('CryptoAgreementsCloseButton'),
    },
    CryptoPendingApplicationScreen,
    CryptoDeclinedApplicationScreen,
    CryptoOnboardingGenericError,
    CryptoExitSpeedbumpModal: {
      screen: CryptoExitSpeedBumpModal,
      options: DIALOG_PAGE,
    },
    CryptoDetails: { screen: CryptoDetailsScreen, recordKey: 'symbol' },
    CryptoAmountScreen: CryptoAmountEntryScreen,
    CryptoOrderReview: CryptoOrderReviewScreen,
    CryptoOrderError: CryptoOrderErrorScreen,
    CryptoOrderConfirmation: {
      screen: CryptoOrderConfirmationScreen,
      // The swipe back is turned off because the pages beneath belong to an order already placed;
      // the close button is the way out offered here. The blank title keeps the stack's title from
      // showing.
      options: ({ route, navigation }) => ({
        title: ' ',
        gestureEnabled: false,
        header: closeButtonHeaderWithCustomPress({
          // An order begun in the recurring buys settings returns there, and others end on the
          // first page of the stack. With CryptoRecurringBuysBuy, CryptoAmountScreen,
          // CryptoOrderReview and the confirmation stacked up, popTo drops the last three and
          // shows the first again. The cast is there to reach popTo with this stack's own routes.
          onPress: () =>
            route.params.fromRecurringBuysSettings
              ? (navigation as CryptoNavigation).popTo('CryptoRecurringBuysBuy')
              : navigation.popToTop(),
        }),
      }),
    },
    CryptoInfoScreen,
    CryptoTransactionHistory: {
      screen: CryptoTransactionHistoryScreen,
      // These params are read without a check, so whoever navigates here has to pass an object,
      // even when the flag in it is left out.
      options: ({ route, navigation }) => ({
        title: templateTs1('cryptoTransactionHistoryTitle'),
        header: closeButtonHeaderWithCustomPress({
          showHeaderLeft: true,
          // From the settings the press skips them and lands on the first page of the stack; from
          // elsewhere, such as a coin's page, it goes back just one page.
          onPress: () => (route.params.fromSettings ? navigation.popToTop() : navigation.goBack()),
        }),
      }),
    },
    CryptoTransactionDetails: CryptoTransactionDetailsScreen,
  },
  {
    screenOptions: screenOptions({
      title: templateTs1('cryptoTitle'),
      headerStyle: { backgroundColor: 'backgroundSecondary' },
    }),
    // One for all screens: whoever comes back from adding a card finds the same order.
    layout: CryptoOrderManagerProvider,
  },
);
