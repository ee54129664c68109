/*
 * Tests the reminder of a nearby offer from the device's position to the scheduled notification.
 * `show` fakes the server's answers, fills the store and draws a part of home; the tests then read
 * positions, offer searches, scheduled notifications and the stored time of the last reminder.
 * Device, permission and notification modules are mocked, while the stored reminder goes through
 * `AsyncStorage`, which is cleared before each test. Several tests leave and come back, because
 * the reminder hook runs on each focus.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { screen } from '@testing-library/react-native';
import { subDays } from 'date-fns';
import type { ComponentType } from 'react';
import { setLinkRouter } from '@/core/links/linkRouter';
import { scheduleNotificationIn } from '@/core/notifications/raiseNotification';
import { selectUserCoordinates, selectUserSharedCoordinates } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';
import { useNearestUpsideOffers } from '@/domain/rewards/upsideOffersApi';
import { getDevicePosition } from '@/platform/location/getDevicePosition';
import type { PermissionStatus } from '@/platform/permissions/AppPermission';
import { checkPermission, requestPermission } from '@/platform/permissions/systemPermissions';
import { answerWith, settle, showOnHome, storeOfCustomer } from '../homeForTests';
import { NearestOffer } from './NearestOffer';
import {
  mayRemindOfNearestOffer,
  useCanShowNotificationForUpside,
  useGetNearestUpsideOffer,
} from './useGetNearestUpsideOffer';
import { useGetUserLocationForHomeUpsideOffer } from './useGetUserLocationForHomeUpsideOffer';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/core/notifications/raiseNotification', () => ({
  scheduleNotificationIn: jest.fn(),
}));
jest.mock('@/platform/location/getDevicePosition', () => ({ getDevicePosition: jest.fn() }));
jest.mock('@/platform/permissions/systemPermissions');

/**
 * Must match the key that `nearestOfferReminderKey` builds for the user `me`, or the tests would
 * read and write a different entry.
 */
const KEY = 'me:NEAREST_UPSIDE_OFFER_NOTIFICATION_DATA';
const HERE = { latitude: 40.7, longitude: -74 };
/**
 * The point that the faked geocoding reply in `show` gives.
 */
const AT_HOME = { latitude: 36.4, longitude: -94.2 };
/**
 * Deliberately not sorted by distance: the nearest gas is `gas` at 0.5, and the nearest other
 * offer is `fish&chips` at 1, not `far-shop` at 2. The `&` shows whether the id is encoded in the
 * link.
 */
const OFFERS = [
  { offer_id: 'far-gas', offer_category: 'GAS', proximity: 3 },
  { offer_id: 'far-shop', offer_category: 'CONVENIENCE_STORE', proximity: 2 },
  { offer_id: 'gas', offer_category: 'GAS', proximity: 0.5 },
  { offer_id: 'fish&chips', offer_category: 'RESTAURANT', proximity: 1 },
];

const schedule = jest.mocked(scheduleNotificationIn);
const lastReminder = () => AsyncStorage.getItem(KEY);
/**
 * `JSON.stringify` turns the date into an ISO string, the form in which the app stores it.
 */
const remindedDaysAgo = (days: number) =>
  AsyncStorage.setItem(
    KEY,
    JSON.stringify({ lastNotificationTimestamp: subDays(Date.now(), days) }),
  );

async function show(Part: ComponentType = NearestOffer, offers = OFFERS) {
  const asked = answerWith({
    '/upside': { offers },
    '/geocode/json': { results: [{ geometry: { location: { lat: 36.4, lng: -94.2 } } }] },
    '/features': { user_can_view_upside_gas_rewards: 'AVAILABLE' },
    '/users/me': { home_address: { postal_code: '72712' } },
  });
  const store = storeOfCustomer();
  // Both replies are in the store before anything is drawn, so the feature check that guards
  // `NearestOffer` passes from the first render.
  await store.dispatch(bankingUsersApi.endpoints.getUserUserIdFeatures.initiate({ userId: 'me' }));
  await store.dispatch(bankingUsersApi.endpoints.getBankingUsersUserId.initiate({ userId: 'me' }));
  return {
    ...(await showOnHome(Part, store)),
    // The customer's coordinates first, then the shared ones.
    positions: () =>
      [selectUserCoordinates, selectUserSharedCoordinates].map((of) => of(store.getState())),
    // Addresses without a `q` parameter drop out, as `flatMap` flattens the empty array to
    // nothing.
    offerSearches: () => asked.flatMap((url) => url.searchParams.get('q') ?? []),
  };
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  // Clears recorded calls but keeps implementations, so the defaults are set anew below.
  jest.clearAllMocks();
  setLinkRouter({ canHandle: () => true, follow() {} });
  jest.mocked(checkPermission).mockResolvedValue('granted');
  jest.mocked(getDevicePosition).mockResolvedValue(HERE);
  schedule.mockResolvedValue('upside-rewards.1');
  return AsyncStorage.clear();
});

// The last column follows the order of `positions`. If the permission is granted but no position
// comes, the home address stands in as the customer's coordinates and nothing is shared. An error
// or a denied permission leaves both undefined.
test.each<[string, PermissionStatus, typeof getDevicePosition, unknown[]]>([
  ['allowed', 'granted', async () => HERE, [HERE, HERE]],
  ['allowed, but lost', 'granted', async () => undefined, [AT_HOME, undefined]],
  ['failing', 'granted', () => Promise.reject(new Error('No signal')), [undefined, undefined]],
  ['not allowed', 'denied', async () => HERE, [undefined, undefined]],
])('the position of a device that is %s', async (_, permission, locate, expected) => {
  // Keeps errors logged during the failing case out of the test output.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.mocked(checkPermission).mockResolvedValue(permission);
  jest.mocked(getDevicePosition).mockImplementation(locate);
  const home = await show();
  expect(home.positions()).toEqual(expected);

  await home.leave();
  await home.comeBack();
  // Once coordinates are known, the second visit doesn't check the permission again; without them
  // it does.
  expect(checkPermission).toHaveBeenCalledTimes(expected[0] ? 1 : 2);
  // Home uses a permission that was given earlier but doesn't prompt for one.
  expect(requestPermission).not.toHaveBeenCalled();
});

test('a position that comes after the customer has gone isn’t kept', async () => {
  // Resolved by hand, so that the position can arrive after the unmount.
  const late = Promise.withResolvers<typeof HERE>();
  jest.mocked(getDevicePosition).mockReturnValue(late.promise);
  const home = await show();
  await screen.unmount();
  late.resolve(HERE);
  await settle();
  expect(home.positions()).toEqual([undefined, undefined]);
});

test('after a week home reminds of the nearest offer that isn’t gas, once', async () => {
  // Eight days are past the limit of seven, and an earlier reminder makes the hook choose the
  // offer that isn't gas.
  await remindedDaysAgo(8);
  const home = await show();
  await home.leave();
  await home.comeBack();
  // One search for two visits: the first reminder stores a new time, so the second visit is within
  // the week again.
  expect(home.offerSearches()).toEqual([JSON.stringify(HERE)]);
  expect(schedule.mock.calls).toEqual([
    [
      300,
      'Cash back near you',
      expect.any(String),
      'upside-rewards',
      '/link/rewards/upside-offer?id=fish%26chips',
    ],
  ]);
});

test('a refused reminder is tried again at the next visit', async () => {
  await remindedDaysAgo(8);
  const before = await lastReminder();
  // Only the first attempt is refused; the next one falls back to the id set in `beforeEach`.
  schedule.mockResolvedValueOnce(null);
  const home = await show();
  // The old time stays in place, because it is replaced only after a notification id has come
  // back.
  expect(await lastReminder()).toBe(before);
  await home.leave();
  await home.comeBack();
  expect(schedule).toHaveBeenCalledTimes(2);
  expect(await lastReminder()).not.toBe(before);
});

// Each row fails one condition: home doesn't give the first reminder, six days are less than a
// week, and after eight days the link can't be opened.
test.each([
  ['never reminded', undefined, true],
  ['reminded six days ago', 6, true],
  ['in an app without the offer’s screen', 8, false],
])(
  'home neither reminds nor gives away the position of a customer %s',
  async (_, days, hasScreen) => {
    if (days) await remindedDaysAgo(days);
    setLinkRouter({ canHandle: () => hasScreen, follow() {} });
    // The position is sent as part of the offer search, so no search means that it stayed on the
    // device.
    expect((await show()).offerSearches()).toEqual([]);
    expect(schedule).not.toHaveBeenCalled();
  },
);

test('gas alone is no reason for a later reminder', async () => {
  await remindedDaysAgo(8);
  // Only `far-gas` is left. After an earlier reminder the hook takes the other kind of offer,
  // finds none and schedules nothing.
  await show(NearestOffer, OFFERS.slice(0, 1));
  expect(schedule).not.toHaveBeenCalled();
});

/**
 * Stands for a screen other than home, which may give the first reminder. The search is skipped
 * until the stored time has been read.
 */
function Discover() {
  useGetUserLocationForHomeUpsideOffer();
  const { canShowNotification, isLoading } = useCanShowNotificationForUpside('discover');
  useGetNearestUpsideOffer(useNearestUpsideOffers({ skip: isLoading || !canShowNotification }));
  return null;
}

test('the first reminder, from another screen, is of the nearest gas', async () => {
  await show(Discover);
  expect(schedule.mock.calls).toMatchObject([
    [
      300,
      'Cash back on gas near you',
      expect.any(String),
      'upside-rewards',
      '/link/rewards/upside-offer?id=gas',
    ],
  ]);
});

test.each([
  [undefined, false, true],
  ['no date', false, true],
  ['2026-05-01T12:00:00.000Z', true, true],
  ['2026-05-01T12:00:00.001Z', false, false],
])('last reminded at %s: home %s, elsewhere %s', (last, home, elsewhere) => {
  // Works only on faked timers, which `beforeEach` has installed by now.
  jest.setSystemTime(new Date('2026-05-08T12:00:00Z'));
  expect(mayRemindOfNearestOffer('home', last)).toBe(home);
  expect(mayRemindOfNearestOffer('discover', last)).toBe(elsewhere);
});
