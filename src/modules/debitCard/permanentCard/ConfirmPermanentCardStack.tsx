import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import {
  ConfirmPermanentCardAddress,
  ConfirmPermanentCardAddressManual,
  ConfirmPermanentCardAddressSearch,
} from './addressScreens';
import type { ConfirmPermanentCardRoutes } from './routes';
import { TempCardExpirationStatusScreen } from './TempCardExpirationStatusScreen';

const Stack = createNativeStackNavigator<ConfirmPermanentCardRoutes>();

export const ConfirmPermanentCardStack = () => (
  <Stack.Navigator
    screenOptions={{ header: baseNavigationHeaderOptions, orientation: 'portrait', title: ' ' }}
  >
    <Stack.Screen name="ConfirmPermanentCardAddress" component={ConfirmPermanentCardAddress} />
    <Stack.Screen
      name="ConfirmPermanentCardAddressSearch"
      component={ConfirmPermanentCardAddressSearch}
    />
    <Stack.Screen
      name="ConfirmPermanentCardAddressManual"
      component={ConfirmPermanentCardAddressManual}
    />
    <Stack.Screen name="TempCardExpirationStatus" component={TempCardExpirationStatusScreen} />
  </Stack.Navigator>
);
