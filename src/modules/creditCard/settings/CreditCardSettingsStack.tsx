import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';
import { CloseButton } from '@/core/header/headerButtons';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardSettingsRoutes } from './routes';
import './titles';

const Stack = createNativeStackNavigator<CreditCardSettingsRoutes>();

const Settings = lazyScreen(() =>
  import('./CreditCardSettingsScreen').then((module) => module.CreditCardSettingsScreen),
);

const Autopay = lazyScreen(() =>
  import('../autopay/CreditCardAutopaySettingsScreen').then(
    (module) => module.CreditCardAutopaySettingsScreen,
  ),
);

const CardDetails = lazyScreen(() =>
  import('../card/CreditCardDetailsScreen').then((module) => module.CreditCardDetailsScreen),
);

const LinkMembership = lazyScreen(() =>
  import('../membership/CreditCardLinkGRVPlusScreen').then(
    (module) => module.CreditCardLinkGRVPlusScreen,
  ),
);

const ReplaceReason = lazyScreen(() =>
  import('../replace/CreditCardReplaceCardReasonScreen').then(
    (module) => module.CreditCardReplaceCardReasonScreen,
  ),
);

const ReplaceConfirmation = lazyScreen(() =>
  import('../replace/CreditCardReplaceCardConfirmationScreen').then(
    (module) => module.CreditCardReplaceCardConfirmationScreen,
  ),
);

const Benefits = lazyScreen(() =>
  import('../benefits/CreditCardBenefitsScreen').then((module) => module.CreditCardBenefitsScreen),
);

type OptionsOf = (screen: {
  navigation: NavigationProp<ParamListBase>;
}) => NativeStackNavigationOptions;

interface CreditCardSettingsStackProps {
  /** Laid over the options that every screen of the stack has. */
  customScreenOptions?: OptionsOf;
}

/** Looking after the credit card: its settings, the card itself, and a new one. */
export const CreditCardSettingsStack = ({ customScreenOptions }: CreditCardSettingsStackProps) => (
  <Stack.Navigator
    screenOptions={(screen) => ({
      header: baseNavigationHeaderOptions,
      orientation: 'portrait',
      title: ' ',
      ...customScreenOptions?.(screen),
    })}
  >
    <Stack.Screen
      name="CreditCardSettings"
      component={Settings}
      options={{ title: templateTs1('settings') }}
    />
    <Stack.Screen
      name="CreditCardDetails"
      component={CardDetails}
      options={{ title: templateTs1('manageCard') }}
    />
    <Stack.Screen
      name="CreditCardAutopaySettings"
      component={Autopay}
      options={{ title: templateTs1('autopaySettings') }}
    />
    <Stack.Screen
      name="CreditCardLinkGRVPlus"
      component={LinkMembership}
      options={{ title: templateTs1('linkGRVPlus') }}
    />
    <Stack.Screen name="CreditCardReplaceCardReason" component={ReplaceReason} />
    <Stack.Screen name="CreditCardReplaceCardConfirmation" component={ReplaceConfirmation} />
    <Stack.Screen
      name="CreditCardBenefits"
      component={Benefits}
      options={{ title: templateTs1('cardBenefits') }}
    />
  </Stack.Navigator>
);

const backToWallet: OptionsOf = ({ navigation }) => ({
  headerRight: () => (
    <CloseButton
      onPress={() =>
        navigation.navigate(
          'Landing',
          { screen: 'WalletTab', params: { screen: 'WalletLanding' } },
          { pop: true },
        )
      }
    />
  ),
});

/** The same for who comes from the wallet: each screen leads straight back there. */
export const WalletCreditCardSettingsStack = () => (
  <CreditCardSettingsStack customScreenOptions={backToWallet} />
);
