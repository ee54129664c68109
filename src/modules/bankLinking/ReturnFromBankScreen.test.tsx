import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { createStore } from '@/core/store/createStore';
import * as bankTrip from './bankTrip';
import { ReturnFromBankScreen } from './ReturnFromBankScreen';

const Stack = createNativeStackNavigator();
const Home = () => <Text>Home</Text>;
const Plaid = () => <Text>Plaid</Text>;

test.each([
  ['Plaid', 'Plaid', undefined],
  ['PageOfSignUp', 'Home', 'Your bank isn’t linked yet'],
])('a customer who left for their bank at %s goes on at %s', async (name, page, explanation) => {
  jest.spyOn(bankTrip, 'endBankTrip').mockResolvedValue({ name });
  const store = createStore();
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer
        initialState={{ index: 1, routes: [{ name: 'Home' }, { name: 'ReturnFromBank' }] }}
      >
        <Stack.Navigator>
          <Stack.Screen name="Home" component={Home} />
          <Stack.Screen name="ReturnFromBank" component={ReturnFromBankScreen} />
          <Stack.Screen name="Plaid" component={Plaid} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await waitFor(() => expect(screen.queryByTestId('return-from-bank')).toBeNull());
  expect(screen.getAllByText(page).length).toBeGreaterThan(0);
  expect(store.getState().app.errorModal.headerText).toBe(explanation);
});
