import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletRoutes } from './routes';
import './strings';

const Stack = createNativeStackNavigator<WalletRoutes>();

const WalletAddCard = lazyScreen(() =>
  import('./addCard/WalletAddCard').then((module) => module.WalletAddCard),
);

const WalletBillingAddressConfirmation = lazyScreen(() =>
  import('./addCard/WalletBillingAddressConfirmationScreen').then(
    (module) => module.WalletBillingAddressConfirmationScreen,
  ),
);

const WalletCardSettings = lazyScreen(() =>
  import('./settings/WalletCardSettings').then((module) => module.WalletCardSettings),
);

const WalletEditCardBillingAddress = lazyScreen(() =>
  import('./settings/WalletEditCardBillingAddressScreen').then(
    (module) => module.WalletEditCardBillingAddressScreen,
  ),
);

const WalletTransactionDetails = lazyScreen(() =>
  import('./activity/WalletTransactionDetailsScreen').then(
    (module) => module.WalletTransactionDetailsScreen,
  ),
);

const WalletFTUXIntro = lazyScreen(() =>
  import('./intro/WalletFTUXIntroInterstialScreen').then(
    (module) => module.WalletFTUXIntroInterstialScreen,
  ),
);

const WalletOnlyFTUX = lazyScreen(() =>
  import('./welcome/WalletOnlyFTUXScreen').then((module) => module.WalletOnlyFTUXScreen),
);

const WalletOnlyReferral = lazyScreen(() =>
  import('./referral/WalletOnlyReferralScreen').then((module) => module.WalletOnlyReferralScreen),
);

const WelcomeBonusDetails = lazyScreen(() =>
  import('./welcomeBonus/WelcomeBonusDetailsScreenGuard').then(
    (module) => module.WelcomeBonusDetailsScreenGuard,
  ),
);

const WalletOffersInfo = lazyScreen(() =>
  import('./offersInfo/WalletOffersInfoInterstitialScreen').then(
    (module) => module.WalletOffersInfoInterstitialScreen,
  ),
);

const TamloApplicationDenied = lazyScreen(() =>
  import('./notApproved/TamloApplicationDeniedScreen').then(
    (module) => module.TamloApplicationDeniedScreen,
  ),
);

const INTERSTITIAL = {
  header: closeButtonHeaderWithAction('go-back'),
  animation: 'slide_from_bottom',
} as const;

/** What the wallet opens over the tabs. */
export const WalletStack = () => (
  <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions, orientation: 'portrait' }}>
    <Stack.Screen
      name="AddCardScreen"
      component={WalletAddCard}
      options={{ title: templateTs1('walletAddCardTitle') }}
    />
    <Stack.Screen
      name="CardSettings"
      component={WalletCardSettings}
      options={{ title: templateTs1('walletCardSettingsTitle') }}
    />
    <Stack.Screen
      name="WalletTransactionDetails"
      component={WalletTransactionDetails}
      options={{ title: templateTs1('walletTransactionTitle') }}
    />
    <Stack.Screen
      name="WalletOnlyReferral"
      component={WalletOnlyReferral}
      options={{ title: templateTs1('walletReferralTitle') }}
    />
    <Stack.Group screenOptions={INTERSTITIAL}>
      <Stack.Screen name="WalletOnlyFTUXScreen" component={WalletOnlyFTUX} />
      <Stack.Screen name="WelcomeBonusDetails" component={WelcomeBonusDetails} />
      <Stack.Screen name="WalletOffersInfoInterstitial" component={WalletOffersInfo} />
    </Stack.Group>
    <Stack.Group screenOptions={{ headerShown: false, animation: 'slide_from_bottom' }}>
      <Stack.Screen name="AddCardBillingAddress" component={WalletBillingAddressConfirmation} />
      <Stack.Screen name="EditCardBillingAddress" component={WalletEditCardBillingAddress} />
      <Stack.Screen name="WalletFTUXIntroInterstitial" component={WalletFTUXIntro} />
      <Stack.Screen name="TamloApplicationDenied" component={TamloApplicationDenied} />
    </Stack.Group>
  </Stack.Navigator>
);
