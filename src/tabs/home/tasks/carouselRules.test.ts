/*
 * Checks the carousel's rules, which are plain functions, without rendering anything. A text such
 * as `A X B` stands for a list of tasks with those keys, and results are turned back into such
 * texts to compare them. The key X alone makes a highlighted task.
 */
import type { BalanceTask } from './BalanceTask';
import { orderTasks, readRotationInterval, rotateTasks, tasksLoadEvent } from './carouselRules';

const task = (key: string): BalanceTask => ({
  key,
  testID: key,
  header: key,
  subheader: '',
  analytics: [key],
  onPress: () => {},
  highlighted: key === 'X',
});
const tasks = (keys: string) => keys.split(' ').map(task);
const keysOf = (list: BalanceTask[]) => list.map(({ key }) => key).join(' ');

// By 3, session 3 is still turn 0, session 4 is turn 1 and session 9 is turn 2, as 8 / 3 rounds
// down. Session 13 is turn 4, which brings four tasks back to the start. By -2, session 4 gives
// turn -2, and the negative shift is raised to 0.
test.each([
  ['A B C D', '3', 3, 'A B C D'],
  ['A B C D', '3', 4, 'B C D A'],
  ['A B C D', '3', 9, 'C D A B'],
  ['A B C D', '3', 13, 'A B C D'],
  ['A X B C D', '3', 4, 'X B C D A'],
  ['A X', '3', 4, 'A X'],
  ['A B', '0', 4, 'A B'],
  ['A B', '', 4, 'A B'],
  ['A B', 'often', 4, 'A B'],
  ['A B C', '-2', 4, 'A B C'],
])('%s by "%s" in session %d: %s', (keys, flag, sessionCount, expected) => {
  const interval = readRotationInterval(flag);
  expect(keysOf(rotateTasks(tasks(keys), { interval, sessionCount }))).toBe(expected);
});

// `refer-a-friend` fits `refer-a-friend-7` as a prefix. The two keys that nothing fits keep their
// places relative to each other.
test.each([
  [undefined, 'permanent-card refer-a-friend-7 direct-deposit savings'],
  [['direct-deposit', 'refer-a-friend'], 'direct-deposit refer-a-friend-7 permanent-card savings'],
])('tasks in the order %j', (order, expected) => {
  const list = tasks('permanent-card refer-a-friend-7 direct-deposit savings');
  expect(keysOf(orderTasks(list, order))).toBe(expected);
});

test('the carousel reports its tasks, and holds nothing back while the checklist stands in its place', () => {
  const shown = { tasks: tasks('refer-a-friend-task-cell7 A'), isLoading: false };
  expect(tasksLoadEvent({ ...shown, rotationInterval: 3 })).toMatchObject({
    status: 'loaded',
    properties: {
      ShownTasks: ['refer-a-friend-task-cell7', 'A'],
      DefaultTask: 'refer-a-friend-task-cell7',
      RotationInterval: 3,
      TaskButtonReferralAppears: true,
      TaskButtonOrderCardAppears: false,
    },
  });
  // The tasks are still passed here and below, so the status comes from the checklist or the
  // loading alone.
  expect(tasksLoadEvent({ ...shown, activationChecklistTask: task('A') }).status).toBe('disabled');
  expect(tasksLoadEvent({ ...shown, isLoading: true }).status).toBe('loading');
});
