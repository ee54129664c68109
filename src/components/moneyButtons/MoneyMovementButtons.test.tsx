import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, userEvent } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { PocketType } from '@/domain/banking/endpoints';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import type { BankingUser } from '@/domain/bankingUser/endpoints';
import { MoneyMovementButtons } from './MoneyMovementButtons';

jest.mock('@/platform/createUuid', () => ({ createUuid: () => crypto.randomUUID() }));

// The caches drop what nobody reads after a while, which would keep the test waiting.
beforeEach(() => jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] }));

const Stack = createNativeStackNavigator();
const opened: object[] = [];

function MoneyScreen({ route }: { route: { params?: object } }) {
  useEffect(() => void opened.push(route.params ?? {}), [route.params]);
  return null;
}

type Situation = {
  balance?: number;
  pocketType?: PocketType;
  isLoading?: boolean;
  user?: Partial<BankingUser>;
};

async function showButtons(situation: Situation) {
  const { balance = 100, pocketType = PocketType.Spending, isLoading = false, user } = situation;
  const store = createStore();
  store.dispatch(updateUserId('me'));
  const enrollments = { vantu_banking: { id: 'me', display_status: 'ON' } };
  store.dispatch(updateSession({ enrollments } as Session));
  const { upsertQueryData } = bankingUsersApi.util;
  const record = { role: 'BANKING_COMPLETE', is_direct_deposit_setup_completed: false } as const;
  await store.dispatch(
    upsertQueryData('getBankingUsersUserId', { userId: 'me' }, { ...record, ...user }),
  );
  await store.dispatch(
    upsertQueryData(
      'getUserUserIdFeatures',
      { userId: 'me' },
      { banking_down_state_availability: 'AVAILABLE' },
    ),
  );
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Home">
            {() => (
              <MoneyMovementButtons
                accountId="spend"
                balance={balance}
                pocketType={pocketType}
                isLoading={isLoading}
              />
            )}
          </Stack.Screen>
          <Stack.Screen name="MoveMoney" component={MoneyScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return screen
    .queryAllByRole('button')
    .map(({ props }) => props.testID?.split('action-button-')[1]);
}

const outageOf = (...features: string[]): Partial<BankingUser> => ({
  features: features.map((feature) => ({
    feature,
    availability: { applied_codes: ['VENDOR_OUTAGE'] },
  })),
});

test.each<[string, Situation, string[]]>([
  ['money', {}, ['add-money', 'move-money']],
  ['nothing to move', { balance: 0 }, ['add-money']],
  ['savings that fill by themselves', { pocketType: PocketType.PayAutosave }, ['move-money']],
  ['a small account', { user: { role: 'BANKING_LITE' } }, []],
  [
    'no way left to add money',
    { user: outageOf('ADD_MONEY_ACH_IN', 'ADD_MONEY_DEBIT_AFT') },
    ['move-money'],
  ],
])('the buttons of a customer with %s', async (_, situation, expected) => {
  expect(await showButtons(situation)).toEqual(expected);
});

test('each press begins a transfer of its own', async () => {
  await showButtons({ balance: 0 });
  const button = screen.getByRole('button', { name: 'Add money' });
  await userEvent.press(button);
  await userEvent.press(button);
  const keys = opened.map(
    (params) => JSON.stringify(params).match(/"idempotencyKey":"(.+?)"/)?.[1],
  );
  expect(keys).toHaveLength(2);
  expect(new Set(keys).size).toBe(2);
});
