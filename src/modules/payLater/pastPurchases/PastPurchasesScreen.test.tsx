import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { PastPurchasesScreen } from './PastPurchasesScreen';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/domain/payLater/payLaterStatus', () => ({ usePayLaterEnabled: () => true }));

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

const Stack = createNativeStackNavigator();

test('who has bought nothing is asked about once, and again where that failed', async () => {
  const fetch = jest.spyOn(globalThis, 'fetch');
  fetch.mockImplementation(async () => Response.json({}, { status: 403 }));
  const store = createStore();
  const enrollments = { vantu_partner_pos_loan: { id: 'loans', display_status: 'ON' } };
  store.dispatch(updateSession({ enrollments } as Session));
  const navigation = createNavigationContainerRef<Record<string, undefined>>();
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="PastPurchases" component={PastPurchasesScreen} />
          <Stack.Screen name="Elsewhere">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await screen.findByText('We couldn’t load your past purchases');
  fetch.mockImplementation(async () => Response.json({ loans: [] }));
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  await screen.findByText('No past purchases yet');

  const asked = fetch.mock.calls.length;
  await act(async () => navigation.navigate('Elsewhere'));
  await act(async () => navigation.goBack());
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('PastPurchases'));
  expect(fetch).toHaveBeenCalledTimes(asked);
});
