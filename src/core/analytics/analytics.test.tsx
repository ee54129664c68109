/*
 * Runs the analytics hooks with a real store and a real navigator, and reads what they sent from
 * globalThis.analyticsCalls. The two wrappers decide whether a hook has a route around it, which
 * settles the page and visit an event is given. Each test starts with a new store at 'visit-1' and
 * an empty list of calls.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { screenEventPosted } from '@/core/store/slices/analyticsSlice';
import { AnalyticsProvider, useLoadEvent, useTriggerScreen } from './AnalyticsProvider';
import type { LoadEventState } from './ScreenLoadMiddleware';
import { useAnalyticsTrack, useClickAnalytics } from './useAnalyticsTrack';

let store: ReturnType<typeof createStore>;
const Stack = createNativeStackNavigator();

/**
 * Reads `store` when it renders, so beforeEach must have set it. There is no route here, and
 * events carry the page 'OutsideNavigation' without a visit, although the store has one.
 */
const OutsideNavigation = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <AnalyticsProvider>{children}</AnalyticsProvider>
  </Provider>
);
/**
 * The route is called Balance, which analyticsNameForRoute turns into the 'Home' that the tests
 * expect.
 */
const OnBalanceScreen = ({ children }: PropsWithChildren) => (
  <OutsideNavigation>
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="Balance">{() => children}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  </OutsideNavigation>
);

const sentCalls = () =>
  globalThis.analyticsCalls?.map(({ type, name, properties }) => [`${type} ${name}`, properties]);

beforeEach(() => {
  store = createStore();
  store.dispatch(screenEventPosted({ id: 'visit-1' }));
  globalThis.analyticsCalls = [];
});

test('an event tells its page and the visit of that moment, whatever the caller claims', async () => {
  const { result } = await renderHook(useAnalyticsTrack, { wrapper: OnBalanceScreen });
  // Comes after the hook has rendered: the expected 'visit-2' shows that the visit is the one
  // current when the event is sent.
  store.dispatch(screenEventPosted({ id: 'visit-2' }));
  // The caller's Page loses to the real one. The attribution call goes first and gets no
  // properties, not even the amount.
  await result.current('OnboardingOrganicApplicationApproved', { Amount: 5, Page: 'Elsewhere' });
  expect(sentCalls()).toEqual([
    ['attribution TRACK: OnboardingOrganicApplicationApproved', {}],
    [
      'track OnboardingOrganicApplicationApproved',
      { Amount: 5, Page: 'Home', ScreenVisit: 'visit-2' },
    ],
  ]);
});

test('an event outside every screen belongs to no visit', async () => {
  const { result } = await renderHook(useAnalyticsTrack, { wrapper: OutsideNavigation });
  await result.current('LoaderShown');
  expect(sentCalls()).toEqual([['track LoaderShown', { Page: 'OutsideNavigation' }]]);
});

test('a refusal is reported without what the customer had typed, and other facts as they are', async () => {
  const { result } = await renderHook(useAnalyticsTrack, { wrapper: OutsideNavigation });
  // Only the HTTP status and the type survive, joined as '400 INVALID_TAX_ID'; the tax_id is
  // dropped. The event's own status, 'fail', is a plain property and stays.
  const error = { status: 400, data: { type: 'INVALID_TAX_ID', tax_id: '123-45-6789' } };
  await result.current('Application', { error, status: 'fail', message: 'closed' });
  expect(sentCalls()).toEqual([
    [
      'track Application',
      {
        error: '400 INVALID_TAX_ID',
        status: 'fail',
        message: 'closed',
        Page: 'OutsideNavigation',
      },
    ],
  ]);
});

test('a press is reported, then handled', async () => {
  const double = (amount: number) => amount * 2;
  const { result } = await renderHook(() => useClickAnalytics(['Pay', { Fee: 1 }], double), {
    wrapper: OnBalanceScreen,
  });
  // The handler's result is passed back to the caller: 4 doubled is 8.
  expect(result.current?.(4)).toBe(8);
  expect(sentCalls()).toEqual([
    ['track Pay: Clicked', { Fee: 1, Page: 'Home', ScreenVisit: 'visit-1' }],
  ]);
});

test('a screen visit is reported when its part on screen has loaded', async () => {
  const { result, rerender } = await renderHook(
    (state: LoadEventState) => {
      // Both hooks must arrive at the same screen name for the part to hold the visit back: this
      // one takes it from the surrounding route, the trigger from the route it is given, and both
      // yield 'Home'.
      useLoadEvent('Bulletins', state);
      return useTriggerScreen();
    },
    { wrapper: OnBalanceScreen, initialProps: { status: 'loading' } },
  );
  // The part was queued as loading when the screen got focus, so the signal only holds the visit
  // and notes its id.
  await act(() => result.current({ name: 'Balance' }));
  expect(sentCalls()).toEqual([]);

  // A new state object makes the focus effect run again, which queues the part as loaded and
  // thereby releases the held visit.
  await rerender({ status: 'loaded', properties: { Count: 2 } });
  expect(sentCalls()).toEqual([
    ['screen Home', { screenName: 'Home', 'Bulletins:Count': 2, screenEventId: 'visit-1' }],
  ]);
});
