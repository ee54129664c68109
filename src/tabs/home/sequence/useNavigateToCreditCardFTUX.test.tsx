import AsyncStorage from '@react-native-async-storage/async-storage';
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { freeSequencer, selectActiveModule } from '@/core/sequencer/uiSequencerSlice';
import type { Session } from '@/core/session/types';
import { createStore } from '@/core/store/createStore';
import { updateSession } from '@/core/store/slices/sessionSlice';
import { updateUserId } from '@/core/store/slices/userSlice';
import { useNavigateToCreditCardFTUX } from './useNavigateToCreditCardFTUX';

const MARKER = 'me:SEEN_CRCD_WELCOME_FTUX';
const Stack = createNativeStackNavigator();

function Home() {
  useNavigateToCreditCardFTUX();
  return null;
}

const Nothing = () => null;

/** The home screen, at the turn of the welcome. */
async function showHome({ isCardHolder = true } = {}) {
  const store = createStore();
  const navigation = createNavigationContainerRef();
  store.dispatch(updateUserId('me'));
  const card = { id: 'card', display_status: isCardHolder ? 'ON' : 'OFF' };
  store.dispatch(updateSession({ enrollments: { vantu_credit_card: card } } as Session));
  for (const module of [
    'delinquent-loan-alert',
    'cross-sell-interstitial',
    'vantu-cash-plus-interstitial',
    'post-onboarding-cross-sell-interstitial',
  ] as const) {
    store.dispatch(freeSequencer({ module, screen: 'Balance' }));
  }
  await renderInKit(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Balance" component={Home} />
          <Stack.Screen name="CreditCardWelcomeFTUX" component={Nothing} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  return {
    route: () => navigation.getCurrentRoute()?.name,
    goBack: () => act(async () => navigation.goBack()),
    turn: () => selectActiveModule('Balance')(store.getState()),
  };
}

beforeEach(() => AsyncStorage.clear());

test('new card holders are welcomed once, and nobody else has a turn until they are back', async () => {
  const home = await showHome();
  await waitFor(() => expect(home.route()).toBe('CreditCardWelcomeFTUX'));
  await waitFor(async () => expect(await AsyncStorage.getItem(MARKER)).toBe('true'));
  expect(home.turn()).toBe('credit-card-interstitial');

  await home.goBack();
  await waitFor(() => expect(home.turn()).toBe('popovers'));
  expect(home.route()).toBe('Balance');
});

test('without the card the turn goes on, and the welcome can still come', async () => {
  const home = await showHome({ isCardHolder: false });
  await waitFor(() => expect(home.turn()).toBe('popovers'));
  expect(home.route()).toBe('Balance');
  expect(await AsyncStorage.getItem(MARKER)).toBeNull();
});
