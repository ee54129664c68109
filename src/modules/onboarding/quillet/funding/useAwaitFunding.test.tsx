import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { makePocket } from '@/domain/banking/accountsForTests';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { screenAfterFunding, useAwaitFunding } from './useAwaitFunding';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

const card = { status: 'COMPLETED', funding_source: 'CARD' } as const;
const approved = { name: 'QuilletOnboardingSuccessfulScreen' };

test('only money on a card leads to the card', () => {
  const onCard = { ...card, funding_amount: 1234.5 };
  expect(screenAfterFunding('CHECK', onCard)).toEqual({
    name: 'QuilletOnboardingSuccessCardScreen',
    params: { cardFundAmount: 1234.5 },
  });
  expect(screenAfterFunding('GLOBAL_TRANSFER', onCard)).toEqual({
    name: 'QuilletGlobalTransferLoadingScreen',
  });
  expect(screenAfterFunding('GLOBAL_TRANSFER')).toEqual(approved);
  expect(screenAfterFunding('CHECK', { ...onCard, funding_source: 'BARCODE' })).toEqual(approved);
  expect(screenAfterFunding('CHECK', card)).toEqual(approved);
  expect(screenAfterFunding('CHECK')).toEqual(approved);
});

const Stack = createNativeStackNavigator();

function AwaitFunding() {
  useAwaitFunding();
  return null;
}

function Balance() {
  const { data } = useGetBankingPocketsQuery({ userId: 'me' });
  return <Text>{`Balance: ${data?.[0]?.available_balance}`}</Text>;
}

test('a balance that follows the desk’s word late is read on until it does', async () => {
  jest.useFakeTimers();
  let available_balance = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { url } = input as Request;
    if (url.includes('funding-status')) return Response.json(card);
    return Response.json(url.includes('/pockets') ? [makePocket({ available_balance })] : {});
  });
  const store = createStore();
  store.dispatch(updateUserId('me'));
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Await" component={AwaitFunding} />
          <Stack.Screen name="QuilletOnboardingSuccessfulScreen" component={Balance} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  await wait(1000);
  expect(screen.getByText('Balance: 0')).toBeVisible();
  available_balance = 25;
  await wait(10_000);
  expect(screen.getByText('Balance: 25')).toBeVisible();
});
