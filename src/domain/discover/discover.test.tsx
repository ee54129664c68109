/*
 * Tests what lies behind the carousels on "Discover": seen cards, daily rotation, reminders after
 * a pause, the days of an experiment and the load event. The hooks run with a fresh store and
 * emptied storage for each test, as the user "me", whose id begins the storage keys. Date.now is
 * fixed at NOW, so limits can be tested to the exact millisecond.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState, type AppStateStatus } from 'react-native';
import { Provider } from 'react-redux';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { getValuePropExpNumDays, isTimeToShowTile } from './cardDates';
import { getTrackingLoadAnalytics } from './DiscoverCarouselCard';
import { rotateCarouselItems, useRotatedCarouselItems } from './rotation';
import { markCardsSeen, useNewCards } from './seenCards';

jest.mock('@/platform/secureStorage/secureStorage');
// The badge also needs this selector to be true; otherwise isNewContent would be false whatever
// the cards.
jest.mock('@/domain/bankingUser/bankingFeatureSelectors', () => ({
  selectFeatureUserCanViewVantuUpsNotification: () => true,
}));

const HOUR = 3_600_000;
const DAY = 24 * HOUR;
const NOW = Date.parse('2031-05-04T12:00:00Z');

let store: ReturnType<typeof createStore>;
/**
 * Reads store when it renders, and so gets the one that beforeEach made last.
 */
const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;

beforeEach(async () => {
  await AsyncStorage.clear();
  store = createStore();
  vantuStore.setStore(store);
  store.dispatch(updateUserId('me'));
  // Only Date.now is replaced. Timers keep running, which waitFor depends on.
  jest.spyOn(Date, 'now').mockReturnValue(NOW);
});
afterEach(() => jest.restoreAllMocks());

const stored = async (key: string) => JSON.parse((await AsyncStorage.getItem(key)) ?? 'null');

test('marks that are set one right after the other all stay, with the time of the first', async () => {
  await AsyncStorage.setItem('seen', '{"a":1000}');
  // Both calls start before either is done. If each wrote back what it had read by itself, b or c
  // would be lost.
  await Promise.all([markCardsSeen('seen', ['a', 'b']), markCardsSeen('seen', ['c'])]);
  expect(await stored('seen')).toEqual({ a: 1000, b: NOW, c: NOW });
});

test('a first set of promotions is no news, and a later one is until it was in front of the customer', async () => {
  let hide = (_: AppStateStatus) => {};
  // Keeps the listener that was added last, so the test can move the app to the background itself.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    hide = listener as typeof hide;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  const promotions = { carouselName: 'promoTiles', areFirstCardsOld: true } as const;
  const { result, rerender } = await renderHook(
    (props: { ids: string[]; automaticMarkSeenOnAppBackground: boolean }) =>
      useNewCards({ ...promotions, ...props }).isNewContent,
    { wrapper, initialProps: { ids: ['a', 'b'], automaticMarkSeenOnAppBackground: false } },
  );
  // The first visit stores a and b as seen, which is why only c is news afterwards.
  await waitFor(async () => expect(await stored('me:SEEN_PROMOTION_TILES')).toHaveProperty('b'));
  expect(result.current).toBe(false);

  // The badge sees that there is something new, and leaves it so.
  await rerender({ ids: ['a', 'c'], automaticMarkSeenOnAppBackground: false });
  await act(async () => hide('background'));
  expect(result.current).toBe(true);
  await rerender({ ids: ['a', 'c'], automaticMarkSeenOnAppBackground: true });
  // The app comes back first, so that the next step is a move to the background again.
  await act(async () => hide('active'));
  await act(async () => hide('background'));
  await waitFor(() => expect(result.current).toBe(false));
});

// A missing count starts at -1, so the first day and the damaged record both give 0. Exactly 24
// hours is enough to move on, from 4 to 5; 23 hours isn't.
test.each([
  ['the first day', null, 0],
  ['the same day', { lastRotatedAt: NOW - 23 * HOUR, rotatedCount: 4 }, 4],
  ['the next day', { lastRotatedAt: NOW - DAY, rotatedCount: 4 }, 5],
  ['a damaged record', { lastRotatedAt: 1 }, 0],
])('on %s, cards are led by the one whose turn it is', async (_, record, count) => {
  if (record) await AsyncStorage.setItem('me:NBA_TILES_ROTATION', JSON.stringify(record));
  const cards = ['a', 'b', 'c', 'd', 'e', 'f'];
  // Two carousels share one record and both try to rotate it on mounting, yet the count may go up
  // by one only.
  const { result } = await renderHook(
    () => [useRotatedCarouselItems(cards, 2), useRotatedCarouselItems(cards, 2)],
    { wrapper },
  );
  // Until then there are none, rather than those of yesterday.
  await waitFor(() => expect(result.current[0]?.rotatedItems[0]).toBe(cards[count]));
  expect(await stored('me:NBA_TILES_ROTATION')).toMatchObject({ rotatedCount: count });
});

// With 2 rotations the order is CDEAB; three cards are its first two and its last, CDB. Five
// rotations of five cards start over at A, and a request for 9 is cut to 5.
test.each([
  [0, 3, 'ABE'],
  [1, 3, 'BCA'],
  [2, 3, 'CDB'],
  [5, 3, 'ABE'],
  [1, 9, 'BCDEA'],
])('after %d rotations, %d of five cards are %s', (rotationCount, requestedLength, shown) => {
  const carouselItems = [...'ABCDE'];
  const options = { carouselItems, rotationCount, requestedLength };
  expect(rotateCarouselItems(options).join('')).toBe(shown);
  expect(rotateCarouselItems({ ...options, carouselItems: [] })).toEqual([]);
});

// Exactly 32 days is due. 'true' counts from a fixed date long before NOW, and text that isn't a
// number is due too, after an error is logged.
test.each([
  ['never', undefined, false],
  ['at an unknown time', 'true', true],
  ['32 days ago', String(NOW - 32 * DAY), true],
  ['an hour less ago', String(NOW - 32 * DAY + HOUR), false],
  ['in the future', String(NOW + DAY), false],
  ['at no time', 'yesterday', true],
])('a card reminds of what was last done %s: %s, %s', (_, timestamp, isDue) => {
  expect(isTimeToShowTile({ timestamp })).toBe(isDue);
});

test('an experiment counts its days up to its end', () => {
  const end = (days: number) => new Date(Date.now() + days * DAY);
  // The day is 30 minus the days left, so 25 left is day 5. Without an end it is 31, one past the
  // last.
  expect([end(30), end(25), end(0), undefined].map(getValuePropExpNumDays)).toEqual([0, 5, 30, 31]);
});

test('the load event tells of all cards but the offer of a loan', () => {
  expect(
    getTrackingLoadAnalytics([
      { analytics: ['PlusCardVariant', { Variant: 'GRV' }] },
      { analytics: ['PrequalLoanCard', { amount: 5 }] },
      { analytics: ['BillPayCard'] },
    ]),
  ).toEqual({ Variant: 'GRV' });
});
