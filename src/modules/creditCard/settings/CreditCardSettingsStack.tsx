import type { NavigationProp } from '@react-navigation/native';
import { CloseButton } from '@/core/header/headerButtons';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack, type StackScreens } from '@/core/navigation/makeStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardSettingsRoutes } from './routes';
import './titles';

const screens: StackScreens<CreditCardSettingsRoutes> = {
  CreditCardSettings: {
    screen: lazyScreen(() =>
      import('./CreditCardSettingsScreen').then((module) => module.CreditCardSettingsScreen),
    ),
    options: { title: templateTs1('settings') },
  },
  CreditCardDetails: {
    screen: lazyScreen(() =>
      import('../card/CreditCardDetailsScreen').then((module) => module.CreditCardDetailsScreen),
    ),
    options: { title: templateTs1('manageCard') },
  },
  CreditCardAutopaySettings: {
    screen: lazyScreen(() =>
      import('../autopay/CreditCardAutopaySettingsScreen').then(
        (module) => module.CreditCardAutopaySettingsScreen,
      ),
    ),
    options: { title: templateTs1('autopaySettings') },
  },
  CreditCardLinkGRVPlus: {
    screen: lazyScreen(() =>
      import('../membership/CreditCardLinkGRVPlusScreen').then(
        (module) => module.CreditCardLinkGRVPlusScreen,
      ),
    ),
    options: { title: templateTs1('linkGRVPlus') },
  },
  CreditCardReplaceCardReason: lazyScreen(() =>
    import('../replace/CreditCardReplaceCardReasonScreen').then(
      (module) => module.CreditCardReplaceCardReasonScreen,
    ),
  ),
  CreditCardReplaceCardConfirmation: lazyScreen(() =>
    import('../replace/CreditCardReplaceCardConfirmationScreen').then(
      (module) => module.CreditCardReplaceCardConfirmationScreen,
    ),
  ),
  CreditCardBenefits: {
    screen: lazyScreen(() =>
      import('../benefits/CreditCardBenefitsScreen').then(
        (module) => module.CreditCardBenefitsScreen,
      ),
    ),
    options: { title: templateTs1('cardBenefits') },
  },
};

/** Looking after the credit card: its settings, the card itself, and a new one. */
export const CreditCardSettingsStack = makeStack(screens);

/** The same for who comes from the wallet: each screen leads straight back there. */
export const WalletCreditCardSettingsStack = makeStack(screens, {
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
