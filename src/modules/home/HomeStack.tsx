import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { bankingScreenOptions } from '@/modules/banking/screens/bankingScreenOptions';
import type { HomeRoutes } from './routes';
import { BalanceScreen } from './screens/BalanceScreen';

const Stack = createNativeStackNavigator<HomeRoutes>();

const BankingScreen = lazyScreen(() =>
  import('@/modules/banking/screens/BankingScreen').then((module) => module.BankingScreen),
);

export const HomeStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Balance" component={BalanceScreen} />
    <Stack.Screen name="Banking" component={BankingScreen} options={bankingScreenOptions} />
  </Stack.Navigator>
);
