import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { HomeRoutes } from './routes';
import { BalanceScreen } from './screens/BalanceScreen';

const Stack = createNativeStackNavigator<HomeRoutes>();

export const HomeStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen name="Balance" component={BalanceScreen} />
  </Stack.Navigator>
);
