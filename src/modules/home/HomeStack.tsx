import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { bankingScreenOptions } from '@/modules/banking/screens/bankingScreenOptions';
import { loanScreenOptions } from '@/modules/loans/loanScreenOptions';
import type { HomeRoutes } from './routes';
import { BalanceScreen } from './screens/BalanceScreen';

const Stack = createNativeStackNavigator<HomeRoutes>();

const BankingScreen = lazyScreen(() =>
  import('@/modules/banking/screens/BankingScreen').then((module) => module.BankingScreen),
);

const LoanScreen = lazyScreen(() =>
  import('@/modules/loans/LoanScreen').then((module) => module.LoanScreen),
);

export const HomeStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Balance" component={BalanceScreen} />
    <Stack.Screen name="Banking" component={BankingScreen} options={bankingScreenOptions} />
    <Stack.Screen name="Loan" component={LoanScreen} options={loanScreenOptions} />
  </Stack.Navigator>
);
