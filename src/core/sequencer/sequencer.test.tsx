/*
 * Renders the Balance queue in a real navigator and store, where a module shows its id only while
 * it has its turn, and checks which ids appear as turns are handed on. Turns are freed through the
 * store directly or, in the last test, through `freeSequencerImperatively`.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { freeSequencerImperatively, useIsItMyTurnOnBalanceSequencer } from './turns';
import { freeSequencer, resetSequencer, type UIModule, uiModuleSequence } from './uiSequencerSlice';

const Stack = createNativeStackNavigator();

function Module({ id }: { id: UIModule }) {
  return useIsItMyTurnOnBalanceSequencer(id) ? <Text>{id}</Text> : null;
}
const Balance = () => uiModuleSequence.Balance.map((id) => <Module key={id} id={id} />);
const Interstitial = () => null;

async function showBalance() {
  const store = createStore();
  // `freeSequencerImperatively` dispatches to this store and not to the provider's, so both have
  // to be the same one.
  vantuStore.setStore(store);
  const navigation = createNavigationContainerRef<{ Interstitial: undefined }>();
  await render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Balance" component={Balance} />
          <Stack.Screen name="Interstitial" component={Interstitial} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const free = (module: UIModule) =>
    act(() => store.dispatch(freeSequencer({ screen: 'Balance', module })));
  return { store, navigation, free };
}

/**
 * Counts hidden elements too, as a covered screen may stay mounted. Otherwise the test with the
 * covering screen could pass just because Balance is hidden.
 */
const modulesWithTurn = () =>
  uiModuleSequence.Balance.filter((id) => screen.queryByText(id, { includeHiddenElements: true }));

test('modules take turns, and none can skip the queue or hand on twice', async () => {
  const { free, store } = await showBalance();
  expect(modulesWithTurn()).toEqual(['delinquent-loan-alert']);
  // Not its turn yet, so this changes nothing. Of the two frees that follow, only the first
  // counts, and the queue moves on by one place.
  await free('popovers');
  await free('delinquent-loan-alert');
  await free('delinquent-loan-alert');
  expect(modulesWithTurn()).toEqual(['cross-sell-interstitial']);

  // Once the last module has handed on, no module is active and all of them may show together.
  for (const module of uiModuleSequence.Balance) await free(module);
  expect(modulesWithTurn()).toEqual(uiModuleSequence.Balance);
  await act(() => store.dispatch(resetSequencer()));
  expect(modulesWithTurn()).toEqual(['delinquent-loan-alert']);
});

test('none acts while another screen covers theirs', async () => {
  const { navigation } = await showBalance();
  // The focused route is now Interstitial, so the first module stays hidden although the queue
  // hasn't moved.
  await act(() => navigation.navigate('Interstitial'));
  expect(modulesWithTurn()).toEqual([]);
});

test('a turn can be handed on later', async () => {
  jest.useFakeTimers();
  const { store } = await showBalance();
  // The position in the queue, counted from 0.
  const place = () => store.getState().uiSequencer.activeModule.Balance;
  freeSequencerImperatively({
    module: 'delinquent-loan-alert',
    screen: 'Balance',
    delayBeforeFreeingSequencer: 30_000,
  });
  // One millisecond short of the 30,000 the turn is still held; the next one hands it on.
  await act(() => jest.advanceTimersByTimeAsync(29_999));
  expect(place()).toBe(0);
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(place()).toBe(1);
});
