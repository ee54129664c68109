import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { LandingTabs } from '@/modules/home/LandingTabs';
import type { LandingRoutes } from '@/modules/home/routes';

const Stack = createNativeStackNavigator<LandingRoutes>();

/** The signed-in app: the main tabs, and what opens over them. */
export const AppStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, orientation: 'portrait' }}>
    <Stack.Screen name="Landing" component={LandingTabs} />
  </Stack.Navigator>
);
