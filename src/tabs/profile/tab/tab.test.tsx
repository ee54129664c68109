import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, waitFor } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { AnalyticsProvider } from '@/core/analytics/AnalyticsProvider';
import * as latestVersion from '@/core/api/families/getLatestVersion';
import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import { updatePostOnboardingProductIntent } from '@/core/onboarding/onboardingSlice';
import type { Session } from '@/core/session/types';
import * as environment from '@/core/settings/environment';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { ProfileRestrictedCard } from './ProfileRestrictedCard';
import { ProfileScreen } from './ProfileScreen';
import { VantuAppTrademark } from './VantuAppTrademark';

jest.mock('@/core/signIn/SessionManager', () => ({ useSessionManager: () => ({}) }));
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/device/getAppVersionNumber', () => ({ getAppVersionNumber: () => '1.9.0' }));

test.each<[EnrollmentKey[], string[]]>([
  [['vantu_banking'], ['contact customer service']],
  [
    ['vantu_partner_pos_loan', 'vantu_credit_card'],
    ['contact customer service', 'sign in at Ostrane', 'go to Vostrel'],
  ],
])('a restricted customer with %j is told where to go', async (products, links) => {
  const store = createStore();
  const entries = products.map((key) => [key, { id: '1', display_status: 'ON' }]);
  store.dispatch(updateSession({ enrollments: Object.fromEntries(entries) } as unknown as Session));
  await renderInKit(
    <Provider store={store}>
      <ProfileRestrictedCard isUserRestricted />
    </Provider>,
  );
  expect(screen.getAllByRole('link').map(({ props }) => props.children)).toEqual(links);
});

test.each([
  ['a newer version', true, { latestVersion: '1.10.0', isUpdateAvailable: true }, 'Version 1.9.0'],
  [
    'this version',
    true,
    { latestVersion: '1.9.0', isUpdateAvailable: false },
    'Version 1.9.0, the latest',
  ],
  ['nothing to read', true, undefined, 'Version 1.9.0'],
  [
    'a newer version than a test build',
    false,
    { latestVersion: '1.10.0', isUpdateAvailable: true },
    'Version 1.9.0',
  ],
])('the app store has %s', async (_, isProd, latest, text) => {
  jest.spyOn(environment, 'isProd').mockReturnValue(isProd);
  jest
    .spyOn(latestVersion, 'getLatestVersion')
    .mockImplementation(async () => latest ?? Promise.reject(new Error('no page')));
  await renderInKit(
    <Provider store={createStore()}>
      <VantuAppTrademark />
    </Provider>,
  );
  expect((await screen.findByTestId('app-version')).props.children).toBe(text);
  const isOffered = isProd && latest?.isUpdateAvailable === true;
  expect(screen.queryAllByRole('button')).toHaveLength(isOffered ? 1 : 0);
});

test('who opens the profile first is led on to the product that they chose at sign-up', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({}));
  const Stack = createNativeStackNavigator();
  const store = createStore();
  const navigation = createNavigationContainerRef();
  vantuStore.setStore(store);
  store.dispatch(updateSession({ enrollments: {} } as Session));
  store.dispatch(updatePostOnboardingProductIntent('vantu_credit_insights'));
  await renderInKit(
    <Provider store={store}>
      <AnalyticsProvider>
        <NavigationContainer ref={navigation}>
          <Stack.Navigator>
            <Stack.Screen name="ProfileLanding" component={ProfileScreen as ComponentType} />
            <Stack.Screen name="CrossSell">{() => null}</Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </AnalyticsProvider>
    </Provider>,
  );
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('CrossSell'));
});
