import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { bankingPocketsApi } from '@/domain/banking/bankingPocketsApi';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { useHandleAllLoansCanceled } from './useHandleAllLoansCanceled';

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

const Stack = createNativeStackNavigator();

function Home() {
  useHandleAllLoansCanceled();
  return null;
}

const loan = (is_canceled: boolean) => ({ pos_loan_terms: { is_canceled } }) as LoanPocket;
const CHECKING = { vantu_banking: { id: 'me', display_status: 'ON' } };

test.each<[string, LoanPocket[], object, string]>([
  ['canceled loans only', [loan(true), loan(true)], {}, 'LoanDetail'],
  ['a loan that goes on', [loan(true), loan(false)], {}, 'Home'],
  ['no loans', [], {}, 'Home'],
  ['canceled loans and checking', [loan(true)], CHECKING, 'Home'],
])('a customer with %s', async (_, loans, enrollments, expected) => {
  const store = createStore();
  vantuStore.setStore(store);
  store.dispatch(updateUserId('me'));
  store.dispatch(updateSession({ enrollments } as Session));
  const args = { userId: 'me', unfiltered: true };
  await store.dispatch(bankingPocketsApi.util.upsertQueryData('getLoanPockets', args, loans));
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="LoanDetail">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  expect(navigationRef.getCurrentRoute()?.name).toBe(expected);
  if (expected !== 'Home') await act(async () => navigationRef.goBack());
  expect(navigationRef.getCurrentRoute()?.name).toBe('Home');
});
