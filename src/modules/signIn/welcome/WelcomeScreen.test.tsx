import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { AnalyticsProvider } from '@/core/analytics/AnalyticsProvider';
import { FeatureFlagContext } from '@/core/flags/FeatureFlagProvider';
import { FlagClientContext } from '@/core/flags/flagClient';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { createDefaultsFlagClient } from '@/platform/flags/FlagClient';
import { WelcomeScreen } from './WelcomeScreen';

const Stack = createNativeStackNavigator();
const Params = () => <Text>{JSON.stringify(useRoute().params)}</Text>;

test('whoever signs up before the flags are there waits for them, and gets the way in that they name', async () => {
  const served: Record<string, unknown> = {};
  const client = {
    ...createDefaultsFlagClient(() => {}),
    variation: <T,>(key: string, defaultValue: T) => (served[key] as T) ?? defaultValue,
  };
  const store = createStore();
  vantuStore.setStore(store);
  const page = (ldFlagsInitialized: boolean) => (
    <Provider store={store}>
      <FlagClientContext value={client}>
        <FeatureFlagContext value={{ ldFlagsInitialized }}>
          <AnalyticsProvider>
            <NavigationContainer>
              <Stack.Navigator>
                <Stack.Screen name="Welcome" component={WelcomeScreen} />
                <Stack.Screen name="Onboarding" component={Params} />
              </Stack.Navigator>
            </NavigationContainer>
          </AnalyticsProvider>
        </FeatureFlagContext>
      </FlagClientContext>
    </Provider>
  );
  const { rerender } = await renderInKit(page(false));
  await fireEvent.press(screen.getByRole('button', { name: 'Create an account' }));
  expect(screen.queryByText(/screen/)).toBeNull();

  Object.assign(served, {
    'onboarding-front-door-v2': true,
    'onboarding-fe-front-door-enabled': true,
  });
  await rerender(page(true));
  expect(await screen.findByText(/OnboardingFrontDoorV2Screen/)).toBeTruthy();
});
