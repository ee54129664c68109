import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect, useState } from 'react';
import { renderL1Header } from '@/core/header/renderL1Header';
import { templateTs1 } from '@/core/strings/templateTs1';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { isWeb } from '@/platform/os/isWeb';
import type { ProfileTabRoutes } from '../routes';
import { ProfileLazyLoader } from './ProfileLazyLoader';
import { ProfileScreen } from './ProfileScreen';
import './strings';

const Stack = createNativeStackNavigator<ProfileTabRoutes>();

/** The profile's tab. What it leads to opens over the tabs. */
export function ProfileStack() {
  const [isLoaderShown, setIsLoaderShown] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsLoaderShown(false), HALF_SEC_IN_MS);
    return () => clearTimeout(timer);
  }, []);
  // Almost everything here leads there.
  useEffect(() => void import('../ProfileAccountStack').catch(() => {}), []);
  return (
    <>
      {isLoaderShown && isWeb() ? <ProfileLazyLoader /> : null}
      <Stack.Navigator
        initialRouteName="ProfileLanding"
        screenOptions={{
          header: ({ options }) =>
            renderL1Header({ options, backgroundColor: isWeb() ? 'azureLight' : undefined }),
          headerShadowVisible: false,
          headerTitle: '',
          title: templateTs1('profileTitle'),
        }}
      >
        <Stack.Screen name="ProfileLanding" component={ProfileScreen} />
      </Stack.Navigator>
    </>
  );
}
