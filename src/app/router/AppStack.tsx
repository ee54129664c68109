import type { NavigatorScreenParams } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { LandingTabs } from '@/modules/landing/LandingTabs';
import type { LandingRoutes } from '@/modules/landing/routes';
import type { ProfileRoutes } from '@/modules/profile/routes';

type AppRoutes = LandingRoutes & { Profile: NavigatorScreenParams<ProfileRoutes> | undefined };

const Stack = createNativeStackNavigator<AppRoutes>();

const ProfileAccountStack = lazyScreen(() =>
  import('@/modules/profile/ProfileAccountStack').then((module) => module.ProfileAccountStack),
);

/** The signed-in app: the main tabs, and what opens over them. */
export const AppStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, orientation: 'portrait' }}>
    <Stack.Screen name="Landing" component={LandingTabs} />
    <Stack.Screen name="Profile" component={ProfileAccountStack} />
  </Stack.Navigator>
);
