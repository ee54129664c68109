/*
 * Checks that DirectDepositScreen shows the account number before the features are known, offers a
 * retry when they fail, and opens the right route for the employer search after that. The real
 * store and a real stack are used; fetch is replaced, and the answers depend on the path.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { customerLeft } from '@/core/store/customerLeft';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { PocketType } from '@/domain/banking/endpoints';
import { DirectDepositScreen } from './DirectDepositScreen';
import type { DirectDepositRoutes } from './routes';

// Jest lifts these mocks above the imports, so the screen is loaded with them in place.
jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/analytics/AnalyticsProvider');
jest.mock('@/components/BulletinBoard', () => ({ BulletinBoard: () => null }));

const Stack = createNativeStackNavigator<DirectDepositRoutes>();
/**
 * Stands in for both possible destinations. It renders nothing, as the test tells them apart by
 * route name.
 */
const Firm = () => null;
const checking = {
  pocket_id: 'checking',
  type: PocketType.Spending,
  is_default: true,
  account_number: '123456789012',
  routing_number: '084009519',
};

test('the search for an employer can be opened once it is known which firm has it', async () => {
  // Left open on purpose: the test decides when the first features request ends, and can look at
  // the screen before that.
  const first = Promise.withResolvers<Response>();
  const features = jest.fn(async () =>
    Response.json({ user_can_use_direct_deposit_v2: 'AVAILABLE' }),
  );
  // Holds for the first call alone; the retry falls through to the default answer, AVAILABLE.
  features.mockReturnValueOnce(first.promise);
  // Builds a new Response for each request, since a body can be read only once. Paths other than
  // features and pockets get an empty object.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const { pathname } = new URL((request as Request).url);
    if (pathname.endsWith('/features')) return features();
    return Response.json(pathname.endsWith('/pockets') ? [checking] : {});
  });
  const store = createStore();
  // The cast lets the session carry just the enrollments.
  const enrollments = { vantu_banking: { id: '1', display_status: 'ON' } };
  store.dispatch(updateSession({ enrollments } as Session));
  store.dispatch(updateUserId('ann'));
  const navigation = createNavigationContainerRef();
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="DirectDeposit" component={DirectDepositScreen} />
          <Stack.Screen name="SetupDirectDepositSwitchScreen" component={Firm} />
          <Stack.Screen name="AtomicLanding" component={Firm} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The number must be found first: it shows that the pockets have arrived, so the missing
  // employer search below is due to the open request and not to a screen that is still empty.
  expect(await screen.findByLabelText(/123456789012/)).toBeVisible();
  expect(screen.queryByText('Find your employer')).toBeNull();

  // The status 400 makes the first request fail and brings up “Try again”. Pressing it asks for
  // the features a second time, which now says AVAILABLE, and the search leads to
  // SetupDirectDepositSwitchScreen, not AtomicLanding.
  first.resolve(Response.json({}, { status: 400 }));
  await userEvent.press(await screen.findByText('Try again'));
  await userEvent.press(await screen.findByText('Find your employer'));
  expect(navigation.getCurrentRoute()?.name).toBe('SetupDirectDepositSwitchScreen');
  // Ends the customer's stay in the store while the screen is still mounted, hence act around the
  // updates it causes.
  await act(async () => store.dispatch(customerLeft()));
});
