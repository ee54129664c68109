/*
 * Checks that leaving the sign-in cleans up both the navigation history and what the provider
 * holds. A small product stack with the sign-in nested in it starts from a prepared history, and
 * the one sign-in screen hands its context and an exit function out to the test. The test fills
 * the provider, exits, and then reads both sides.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import {
  AuthForOnboardingProvider,
  type OnboardingCallbacks,
  useAuthForOnboardingContext,
} from './AuthForOnboardingProvider';

const Product = createNativeStackNavigator();
const SignIn = createNativeStackNavigator();
const Empty = () => null;

/**
 * Assigned while Step renders, so they can be used only after render has finished.
 */
let context: ReturnType<typeof useAuthForOnboardingContext>;
let exit: () => void;

function Step({ navigation }: { navigation: Parameters<typeof context.exitAuthForOnboarding>[0] }) {
  context = useAuthForOnboardingContext();
  exit = () => context.exitAuthForOnboarding(navigation);
  return null;
}
/**
 * Nested as in the app: the screen's own stack knows only "Phone", so the exit has to find the
 * route to remove in the parent's stack.
 */
const AuthForOnboarding = () => (
  <SignIn.Navigator>
    <SignIn.Screen name="Phone" component={Step} />
  </SignIn.Navigator>
);

test('a product that takes over again leaves nothing of the sign-in behind but the name', async () => {
  const navigation = createNavigationContainerRef();
  await render(
    <AuthForOnboardingProvider>
      <NavigationContainer
        ref={navigation}
        initialState={{
          routes: [
            { name: 'Name' },
            { name: 'AuthForOnboarding' },
            { name: 'Address' },
            { name: 'AuthForOnboarding' },
          ],
        }}
      >
        <Product.Navigator>
          <Product.Screen name="Name" component={Empty} />
          <Product.Screen name="Address" component={Empty} />
          <Product.Screen name="AuthForOnboarding" component={AuthForOnboarding} />
        </Product.Navigator>
      </NavigationContainer>
    </AuthForOnboardingProvider>,
  );
  // An empty object will do, as the provider only stores it and hands the same one back.
  const callbacks = {} as OnboardingCallbacks;
  const ownLogger = { debug: jest.fn(), info: jest.fn(), warn: jest.fn(), error: jest.fn() };
  context.setOnboardingCallbacks(callbacks);
  context.setAuthForOnboardingProduct('vantu_banking');
  context.setAuthForOnboardingLogger(ownLogger);
  context.setExistingAuthProfileDisplayName('Evie');
  expect(context.getOnboardingCallbacks()).toBe(callbacks);

  // The exit dispatches to the navigator, which renders again, hence act.
  await act(async () => exit());
  // Both sign-in entries go, not just the top one, and the last route left becomes the current
  // one.
  expect(navigation.getRootState()?.routes.map(({ name }) => name)).toEqual(['Name', 'Address']);
  expect(navigation.getCurrentRoute()?.name).toBe('Address');
  expect(() => context.getOnboardingCallbacks()).toThrow('without providing completion callbacks');
  // The failed read just above logs an error before it throws. That it didn't reach this logger
  // shows that the default one is back, so this check must follow that one.
  expect(ownLogger.error).not.toHaveBeenCalled();
  expect(context.getAuthForOnboardingProductType()).toBeUndefined();
  expect(context.getExistingAuthProfileDisplayName()).toBe('Evie');
});
