/*
 * Runs the hook in a small component on the home screen, with a fake clock and the server's
 * answers set up by `showTask`. The tests look at whether the text is there, where a press leads
 * and which date is in storage afterwards. Storage is emptied before each test, so a first-seen
 * date exists only if the test or the hook wrote it.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { DAY_IN_MS } from '@/core/time/timeConstants';
import { answerWith, showOnHome, storeOfCustomer } from '../../homeForTests';
import { useReferAFriendTask } from './useReferAFriendTask';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));

/**
 * Jest lets a mock factory use an outer variable like this one only if its name begins with
 * `mock`. It is read at each call, so `showTask` can change it before it renders.
 */
let mockIsActive = true;
jest.mock('@/domain/referAFriend/referralProgram', () => ({
  useIsReferralActive: () => mockIsActive,
}));

const NOW = Date.parse('2026-03-10T12:00:00Z');
/**
 * Has to match the key the hook builds from the user's id and the `ui_item_id` in `showTask`.
 */
const FIRST_SEEN = 'me:TASK_FIRST_SEEN:item-1';

beforeEach(async () => {
  // These two stay real, so that pending promises can settle without the clock being moved.
  jest.useFakeTimers({ now: NOW, doNotFake: ['queueMicrotask', 'nextTick'] });
  await AsyncStorage.clear();
});

function Task() {
  const { task } = useReferAFriendTask();
  return task ? <Text onPress={task.onPress}>{task.header}</Text> : null;
}

/**
 * The defaults describe a task that shows; each test changes just what should hide it. `item` is
 * spread last, so it can also blank a field with undefined.
 */
function showTask({ code = 'FEATURE_AVAILABLE', item = {}, isActive = true } = {}) {
  mockIsActive = isActive;
  answerWith({
    '/me': {
      features: [{ feature: 'REFER_A_FRIEND_V2', availability: { applied_codes: [code] } }],
    },
    '/campaigns': {
      carousel_tasks: [
        {
          ui_item_id: 'item-1',
          header: 'Invite a friend',
          setting_linked_page: 'Invitations',
          task_days_on_display: 3,
          task_days_off_display: 4,
          ...item,
        },
      ],
    },
  });
  return showOnHome(Task, storeOfCustomer(), 'Invitations');
}

const task = () => screen.queryByText('Invite a friend');

test('a new campaign begins its cycle today, and leads where it says', async () => {
  const home = await showTask();
  expect(await AsyncStorage.getItem(FIRST_SEEN)).toMatch(/^2026-03-10T12:00/);
  await fireEvent.press(screen.getByText('Invite a friend'));
  expect(home.route()?.name).toBe('Invitations');
});

// A cycle is 3 + 4 = 7 days. 2.9 days round down to 2, which is below 3 and shows; 7 % 7 is 0 and
// shows again; 10 % 7 is 3 and doesn't. At -1 the stored date lies ahead of the clock.
test.each([
  [-1, false],
  [2.9, true],
  [3, false],
  [6.9, false],
  [7, true],
  [10, false],
])('three days on and four off, %s days after it was first seen: %s', async (days, isShown) => {
  const firstSeen = new Date(NOW - days * DAY_IN_MS).toISOString();
  await AsyncStorage.setItem(FIRST_SEEN, firstSeen);
  await showTask();
  expect(task() !== null).toBe(isShown);
  // The stored date has to survive the visit, or each one would start the cycle anew.
  expect(await AsyncStorage.getItem(FIRST_SEEN)).toBe(firstSeen);
});

test.each([
  ['of no days', { task_days_on_display: 0, task_days_off_display: 0 }],
  ['without its days off', { task_days_off_display: undefined }],
])('a cycle %s hides it', async (_, item) => {
  await showTask({ item });
  expect(task()).toBeNull();
});

// Nothing may be stored in these cases, so that the days on are still all there when the task can
// be shown.
test.each([
  ['while referring is out of service', { code: 'FEATURE_UNDISCOVERABLE' }],
  ['while the programme is closed', { isActive: false }],
  ['for a screen that the app lacks', { item: { setting_linked_page: 'Unknown' } }],
])('%s it neither shows nor uses up its days', async (_, situation) => {
  await showTask(situation);
  expect(task()).toBeNull();
  expect(await AsyncStorage.getItem(FIRST_SEEN)).toBeNull();
});
