import { createNativeStackNavigator } from '@react-navigation/native-stack';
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
    <Stack.Group screenOptions={{ headerShown: false, animation: 'slide_from_bottom' }}>
      <Stack.Screen name="AddCardBillingAddress" component={WalletBillingAddressConfirmation} />
      <Stack.Screen name="EditCardBillingAddress" component={WalletEditCardBillingAddress} />
      <Stack.Screen name="WalletFTUXIntroInterstitial" component={WalletFTUXIntro} />
    </Stack.Group>
  </Stack.Navigator>
);
