import AsyncStorage from '@react-native-async-storage/async-storage';
import { createStore } from '@/core/store/createStore';
import { updateUserId } from '@/core/store/slices/userSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { systemNotifications } from '@/platform/localNotifications/systemNotifications';
import { checkNotificationPermission } from '@/platform/permissions/systemPermissions';
import { cancelGroupNotifications } from './cancelNotifications';
import { initializeLocalNotifications } from './initializeLocalNotifications';
import {
  scheduleNotificationAt,
  scheduleNotificationIn,
  sendNotification,
} from './raiseNotification';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/permissions/systemPermissions');
jest.mock('@/platform/localNotifications/systemNotifications', () => ({
  systemNotifications: {
    schedule: jest.fn(),
    getPending: jest.fn(),
    cancel: jest.fn(),
    onPress: jest.fn(),
  },
}));

const system = jest.mocked(systemNotifications);
const openLink = jest.fn();
let pending: string[];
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
  pending = [];
  system.schedule.mockImplementation(async ({ id, time }) => {
    if (time !== undefined) pending.push(id);
    return id;
  });
  system.getPending.mockImplementation(async () => pending);
  system.cancel.mockImplementation(async (cancelled) => {
    pending = pending.filter((id) => id !== cancelled);
  });
  system.onPress.mockReturnValue(() => {});
  vantuStore.setStore(createStore());
  vantuStore.store.dispatch(updateUserId('me'));
  stop = initializeLocalNotifications(openLink);
  return AsyncStorage.clear();
});

test('a notification shows at its time, and a press opens its link', async () => {
  expect(await remind()).toMatch(/^upside-rewards\../);
  const notification = system.schedule.mock.calls[0]?.[0];
  expect(notification).toMatchObject({ title: 'Title', body: 'Body', time: Date.now() + 300_000 });
  const press = system.onPress.mock.calls[0]?.[0];
  for (const data of [undefined, { deepLink: 7 }, notification?.data]) press?.(data);
  expect(openLink.mock.calls).toEqual([['/link/home']]);
});

const FIVE_PENDING = ['a.1', 'a.2', 'a.3', 'a.4', 'a.5'];

test.each<[string, boolean, () => unknown]>([
  ['for just before the night', true, () => setClock('20:54')],
  ['for nine in the evening', false, () => setClock('20:55')],
  ['for just before the morning', false, () => setClock('08:09')],
  ['for a quarter past eight', true, () => setClock('08:10')],
  ['after signing out', false, () => stop?.()],
  ['with five pending', false, () => (pending = FIVE_PENDING)],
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
  expect(await Promise.all([remind(), remind()])).toEqual([expect.any(String), null]);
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

describe('a notification of a group that matters less', () => {
  const inHours = (hours: number) => Date.now() + hours * 3_600_000;
  const tip = (hours: number) => scheduleNotificationAt(inHours(hours), 'Tip', 'Body', 'tips');

  test('makes way for a more important one, whose own place it can’t take', async () => {
    const displaced = await tip(3);
    const reminder = await remind();
    expect(pending).toEqual([reminder]);
    expect(displaced).not.toBeNull();
    expect(await tip(20)).toBeNull();
  });

  test('stays when the other one can’t show after all', async () => {
    const waiting = await tip(25);
    await sendNotification('Title', 'Body', 'upside-rewards');
    setClock('11:00', 19);
    expect(await remind()).toBeNull();
    expect(pending).toEqual([waiting]);
  });

  test('holds back no others once it is cancelled', async () => {
    await tip(3);
    await cancelGroupNotifications('tips');
    expect(pending).toEqual([]);
    expect(await tip(4)).not.toBeNull();
  });
});

test('with five pending, one can still show at once', async () => {
  pending = FIVE_PENDING;
  expect(await sendNotification('Title', 'Body', 'upside-rewards')).not.toBeNull();
});
