import { NavigationContainer, type ParamListBase } from '@react-navigation/native';
import {
  createNativeStackNavigator,
  type NativeStackScreenProps,
} from '@react-navigation/native-stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectCreditCardQuickScreenDetails,
  selectCreditCardQuickScreenSig,
  selectCreditCardQuickScreenUserId,
} from '@/domain/creditCard/application/applicationSelectors';
import {
  updateQuickScreenSig,
  updateQuickScreenUserId,
} from '@/domain/creditCard/application/creditCardOnboardingSlice';
import { FirmOfferPage } from './FirmOfferPage';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
beforeEach(() => jest.useFakeTimers());

const Stack = createNativeStackNavigator<ParamListBase>();
const pass = () => act(() => jest.advanceTimersByTimeAsync(100));

const OFFER = {
  offer_type: 'GROVANE_SPEND',
  offer_details: { annual_percentage_rate: 27.99, credit_limit: 2000, annual_fee: 0 },
  acceptance_id: 'acceptance-1',
  first_name: 'Marisol',
  last_name: 'Keane',
};

/** Never ends, as though the page were still closing. */
const onDeclined = jest.fn(() => new Promise(() => {}));

const Letter = ({ navigation }: NativeStackScreenProps<ParamListBase>) => (
  <FirmOfferPage
    userId={useAppSelector(selectCreditCardQuickScreenUserId) ?? ''}
    sig={useAppSelector(selectCreditCardQuickScreenSig)}
    onAccept={async () => {}}
    onDeclined={onDeclined}
    onApply={() => navigation.replace('Card')}
    canBeSomebodyElse
    testID="offer"
  />
);

/** Opens the offer of a letter to Marisol, and presses a button there. */
async function press(name: string) {
  const requests: string[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (request) => {
    const { pathname } = new URL((request as Request).url);
    requests.push(pathname);
    return Response.json(pathname.endsWith('/quick-screen/letter-1') ? OFFER : {});
  });
  const store = createStore();
  store.dispatch(updateQuickScreenUserId('letter-1'));
  store.dispatch(updateQuickScreenSig('abc'));
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Letter" component={Letter} />
          <Stack.Screen name="Card">{() => <Text>The card</Text>}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await pass();
  await fireEvent.press(screen.getByRole('button', { name }));
  await pass();
  return { store, requests };
}

test('whoever isn’t the addressee goes on without the addressee’s details', async () => {
  const { store, requests } = await press('Not Marisol?');
  expect(screen.getByText('The card')).toBeTruthy();
  expect(selectCreditCardQuickScreenUserId(store.getState())).toBeUndefined();
  expect(requests.filter((path) => /\/quick-screen\/(?!letter-1)/.test(path))).toEqual([]);
});

test('an offer that is turned down stays on the page until that closes, and is gone then', async () => {
  const { store } = await press('No, thanks');
  expect(onDeclined).toHaveBeenCalledTimes(1);
  expect(screen.getByText('You’re preapproved')).toBeTruthy();
  expect(screen.getByText('Tamlo Grovane Spend Card, for Grovane only')).toBeTruthy();
  expect(selectCreditCardQuickScreenDetails(store.getState())).toBeUndefined();
});
