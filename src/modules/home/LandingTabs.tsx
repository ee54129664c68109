import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { HomeStack } from './HomeStack';
import type { LandingTabRoutes } from './routes';

const Tabs = createBottomTabNavigator<LandingTabRoutes>();

export const LandingTabs = () => (
  <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={() => null}>
    <Tabs.Screen name="HomeTab" component={HomeStack} />
  </Tabs.Navigator>
);
