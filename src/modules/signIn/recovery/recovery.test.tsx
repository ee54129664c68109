/*
 * Checks where customers end up when they leave the recovery flow or complete the merge. A small
 * navigator stands in for the app, with the recovery stack on top, and its last screen hands the
 * two hooks' callbacks to the tests through module variables. Each test opens that screen with a
 * fresh store, calls one callback and looks at the current route.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { PopoverContext } from 'vantu-ui/organisms/popover/PopoverProvider';
import { navigationRef } from '@/core/navigation/navigationRef';
import { clearSession } from '@/core/session/heldSession';
import { createStore } from '@/core/store/createStore';
import { updateAccountRecoveryMergeEntryPoint } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { useAccountRecoveryMergeComplete } from './merge/useAccountRecoveryMergeComplete';
import { useExitFromAccountRecovery } from './useExitFromAccountRecovery';

// Replaced by a mock so that a sign-out can be told from the calls it receives.
jest.mock('@/core/session/heldSession', () => ({ clearSession: jest.fn(async () => {}) }));
jest.mock('@/core/analytics/useAnalyticsTrack', () => ({
  useAnalyticsTrack: () => async () => {},
}));

const Root = createNativeStackNavigator();
const Recovery = createNativeStackNavigator();
const startTour = jest.fn();
let exit: () => void;
let complete: () => Promise<void>;

const Empty = () => null;

/**
 * Hooks need a component to run in. Rendering this one fills exit and complete, so openLastScreen
 * must have finished before a test calls them.
 */
function Last() {
  exit = useExitFromAccountRecovery().exitFromAccountRecovery;
  complete = useAccountRecoveryMergeComplete();
  return null;
}

const RecoveryStack = () => (
  <Recovery.Navigator>
    <Recovery.Screen name="First" component={Empty} />
    <Recovery.Screen name="Last" component={Last} />
  </Recovery.Navigator>
);

async function openLastScreen(entryPoint?: string) {
  const store = createStore();
  // Code that reaches for the store outside React must see the same one as the Provider.
  vantuStore.setStore(store);
  if (entryPoint) store.dispatch(updateAccountRecoveryMergeEntryPoint(entryPoint));
  const popovers = { startTour } as unknown as React.ContextType<typeof PopoverContext>;
  await render(
    <Provider store={store}>
      <PopoverContext value={popovers}>
        <NavigationContainer ref={navigationRef}>
          <Root.Navigator>
            <Root.Screen name="Welcome" component={Empty} />
            <Root.Screen name="Landing" component={Empty} />
            <Root.Screen name="AccountRecovery" component={RecoveryStack} />
          </Root.Navigator>
        </NavigationContainer>
      </PopoverContext>
    </Provider>,
  );
  // Two routes inside the flow let the tests tell a return to its start, First, from an exit to
  // Landing or Welcome.
  const recovery = {
    name: 'AccountRecovery',
    state: { routes: [{ name: 'First' }, { name: 'Last' }] },
  };
  // No index is given, so the last route of each list is the focused one: AccountRecovery, and
  // Last within it.
  await act(async () =>
    navigationRef.resetRoot({ routes: [{ name: 'Welcome' }, { name: 'Landing' }, recovery] }),
  );
}

const place = () => navigationRef.getCurrentRoute()?.name;

// Landing lies directly below the flow and Welcome below that. The row without an entry point
// takes the default branch, which stays in the flow and goes back to First.
test.each([
  ['walletDDACrossSell', 'Landing', false],
  ['walletCreditScoreCrossSell', 'Landing', false],
  ['onboarding', 'Welcome', true],
  [undefined, 'First', false],
])('whoever came by %s leaves to %s', async (entryPoint, destination, isSignedOut) => {
  // The mock is shared by the rows, so calls from an earlier row would otherwise count as a
  // sign-out in this one.
  jest.mocked(clearSession).mockClear();
  await openLastScreen(entryPoint);
  await act(async () => exit());
  expect(place()).toBe(destination);
  expect(jest.mocked(clearSession).mock.calls.length > 0).toBe(isSignedOut);
});

test('the home screen has half a second before the customer is shown their points', async () => {
  await openLastScreen('walletDDACrossSell');
  // Switched on after rendering, so that just the timer set by complete is held, and before
  // complete, so that it is.
  jest.useFakeTimers();
  await act(() => complete());
  expect(place()).toBe('Landing');
  // At 499 ms the tour must still be waiting; one more makes 500, the half second, and it starts.
  jest.advanceTimersByTime(499);
  expect(startTour).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(startTour).toHaveBeenCalledWith(
    expect.objectContaining({ tourPopovers: ['points-pill'] }),
  );
  jest.useRealTimers();
});
