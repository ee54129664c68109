/*
 * Declares the settings screens once and builds two navigators from the same map, so a screen
 * added there appears in both. Screens are given as import functions, which keeps their modules
 * from being loaded along with the stack. The wallet's navigator differs only in the close button
 * at the right of its header.
 */
import type { NavigationProp } from '@react-navigation/native';
import { CloseButton } from '@/core/header/headerButtons';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack, type StackScreens } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardSettingsRoutes } from './routes';
import './titles';

/**
 * The titles are looked up while this map is built, before the screens' own modules and strings
 * are loaded; that is why './titles' is imported above. The string after each import names the
 * export to take from that module. An entry is either the lazy screen alone, as for the two
 * replacement pages, or an object that adds options.
 */
const screens: StackScreens<CreditCardSettingsRoutes> = {
  CreditCardSettings: {
    screen: lazyScreen(() => import('./CreditCardSettingsScreen'), 'CreditCardSettingsScreen'),
    options: { title: templateTs1('settings') },
  },
  CreditCardDetails: {
    screen: lazyScreen(() => import('../card/CreditCardDetailsScreen'), 'CreditCardDetailsScreen'),
    options: { title: templateTs1('manageCard') },
  },
  CreditCardAutopaySettings: {
    screen: lazyScreen(
      () => import('../autopay/CreditCardAutopaySettingsScreen'),
      'CreditCardAutopaySettingsScreen',
    ),
    options: { title: templateTs1('autopaySettings') },
  },
  CreditCardLinkGRVPlus: {
    screen: lazyScreen(
      () => import('../membership/CreditCardLinkGRVPlusScreen'),
      'CreditCardLinkGRVPlusScreen',
    ),
    options: { title: templateTs1('linkGRVPlus') },
  },
  CreditCardReplaceCardReason: lazyScreen(
    () => import('../replace/CreditCardReplaceCardReasonScreen'),
    'CreditCardReplaceCardReasonScreen',
  ),
  CreditCardReplaceCardConfirmation: lazyScreen(
    () => import('../replace/CreditCardReplaceCardConfirmationScreen'),
    'CreditCardReplaceCardConfirmationScreen',
  ),
  CreditCardBenefits: {
    screen: lazyScreen(
      () => import('../benefits/CreditCardBenefitsScreen'),
      'CreditCardBenefitsScreen',
    ),
    options: { title: templateTs1('cardBenefits') },
  },
};

/** Looking after the credit card: its settings, the card itself, and a new one. */
export const CreditCardSettingsStack = makeStack(screens);

/** The same for who comes from the wallet: each screen leads straight back there. */
export const WalletCreditCardSettingsStack = makeStack(screens, {
  // Landing isn't a route of this stack, so the press is sent to the parent navigator. `pop: true`
  // goes back to a Landing that is already in the history instead of putting a second one on top,
  // and the nested params choose the wallet tab and its landing page.
  screenOptions: ({ navigation }) => ({
    headerRight: () => (
      <CloseButton
        onPress={() =>
          navigation
            .getParent<NavigationProp<ReactNavigation.RootParamList>>()
            .navigate(
              'Landing',
              { screen: 'WalletTab', params: { screen: 'WalletLanding' } },
              { pop: true },
            )
        }
      />
    ),
  }),
});
