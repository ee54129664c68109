import AsyncStorage from '@react-native-async-storage/async-storage';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { checkNotificationPermission } from '@/platform/permissions/systemPermissions';
import { initializeLocalNotifications } from './initializeLocalNotifications';
import { scheduleNotificationIn } from './scheduleNotificationIn';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/createUuid', () => ({ createUuid: () => 'uuid' }));
jest.mock('@/platform/permissions/systemPermissions');
jest.mock('@/platform/localNotifications/systemNotifications', () => ({
  systemNotifications: { schedule: jest.fn(), countPending: jest.fn(), onPress: jest.fn() },
}));

const system = jest.mocked(systemNotifications);
const openLink = jest.fn();
let stop: (() => void) | undefined;

const setClock = (time: string, day = 18) => jest.setSystemTime(new Date(`2026-05-${day}T${time}`));
const remind = () => scheduleNotificationIn(300, 'Title', 'Body', 'upside-rewards', '/link/home');

/** Whether the customer wants offers, by who keeps their choice; nothing when that can't be read. */
function setChoice(keeper: 'comms' | 'marketing', isSubscribed?: boolean) {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { url } = input as Request;
    if (!url.includes('subscription')) {
      return Response.json({ can_use_comms_push_subscription: keeper === 'comms' });
    }
    if (isSubscribed === undefined) return Response.json({}, { status: 403 });
    if (keeper === 'marketing') {
      const me = isSubscribed ? 'Subscribed' : 'Unsubscribed';
      return Response.json({ message: 'success', status: { me } });
    }
    const subscription_status = isSubscribed ? 'SUBSCRIBED' : 'UNSUBSCRIBED';
    const subscription_group_details = [{ group_name: 'PUSH_OFFER_UPDATES', subscription_status }];
    return Response.json({
      subscription_details: [{ channel: 'PUSH', subscription_group_details }],
    });
  });
}

beforeEach(() => {
  jest.useFakeTimers({ doNotFake: ['queueMicrotask', 'nextTick'] });
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  setClock('12:00');
  setChoice('comms', true);
  jest.mocked(checkNotificationPermission).mockResolvedValue('granted');
  system.schedule.mockImplementation(async ({ id }) => id);
  system.countPending.mockResolvedValue(4);
  system.onPress.mockReturnValue(() => {});
  vantuStore.setStore(createStore());
  vantuStore.store.dispatch(updateUserId('me'));
  stop = initializeLocalNotifications(openLink);
  return AsyncStorage.clear();
});

test('a notification shows at its time, and a press opens its link', async () => {
  expect(await remind()).toBe('upside-rewards.uuid');
  const notification = system.schedule.mock.calls[0]?.[0];
  expect(notification).toMatchObject({ title: 'Title', body: 'Body', time: Date.now() + 300_000 });
  const press = system.onPress.mock.calls[0]?.[0];
  for (const data of [undefined, { deepLink: 7 }, notification?.data]) press?.(data);
  expect(openLink.mock.calls).toEqual([['/link/home']]);
});

test.each<[string, boolean, () => unknown]>([
  ['just before the night', true, () => setClock('20:59')],
  ['at nine in the evening', false, () => setClock('21:00')],
  ['just before the morning', false, () => setClock('08:14')],
  ['at a quarter past eight', true, () => setClock('08:15')],
  ['after signing out', false, () => stop?.()],
  ['with five pending', false, () => system.countPending.mockResolvedValue(5)],
  [
    'without permission',
    false,
    () => jest.mocked(checkNotificationPermission).mockResolvedValue('denied'),
  ],
  ['for who wants no offers', false, () => setChoice('comms', false)],
  ['for who told the marketing service no', false, () => setChoice('marketing', false)],
  ['for who told the marketing service yes', true, () => setChoice('marketing', true)],
  ['while the choice can’t be read', false, () => setChoice('comms')],
  ['with a damaged record', true, () => AsyncStorage.setItem('me:LOCAL_NOTIFICATIONS_RECORD', '{')],
])('%s it is scheduled: %s', async (_, isScheduled, arrange) => {
  await arrange();
  expect((await remind()) !== null).toBe(isScheduled);
  expect(system.schedule).toHaveBeenCalledTimes(isScheduled ? 1 : 0);
});

test('each customer’s notifications lie a day apart, also when two are asked for at once', async () => {
  expect(await Promise.all([remind(), remind()])).toEqual(['upside-rewards.uuid', null]);
  setClock('11:59', 19);
  expect(await remind()).toBeNull();
  setClock('12:00', 19);
  expect(await remind()).not.toBeNull();
  vantuStore.store.dispatch(updateUserId('another'));
  expect(await remind()).not.toBeNull();
});

test('one that the system fails to take holds back no other', async () => {
  system.schedule.mockRejectedValueOnce(new Error('No alarms'));
  expect(await remind()).toBeNull();
  expect(await remind()).not.toBeNull();
});
