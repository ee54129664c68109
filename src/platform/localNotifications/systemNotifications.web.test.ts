import { systemNotifications } from './systemNotifications.web';

const DAY_MS = 24 * 60 * 60 * 1000;

test('a reminder a month away shows on its day, not at once', async () => {
  jest.useFakeTimers();
  const show = jest.fn();
  Object.assign(globalThis, { Notification: show });
  const time = Date.now() + 30 * DAY_MS;
  await systemNotifications.schedule({ id: 'a', title: 'Due', body: '', data: {}, time });
  jest.advanceTimersByTime(30 * DAY_MS - 1);
  expect(show).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(show).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
