/*
 * Tests a countdown on a fake clock: what it shows, when it stops, and whose time it follows. A
 * count that has stopped is recognised by its no longer reading the clock.
 */
import { act, renderHook } from '@testing-library/react-native';
import { noteBackEndTime } from '@/core/time/backEndTime';
import { useTimeLeft } from './useTimeLeft';

// A whole second, so the UTC strings below, which drop milliseconds, lose nothing.
beforeEach(() => jest.useFakeTimers({ now: new Date('2031-05-04T12:00:00Z') }));
afterEach(() => jest.useRealTimers());

const pass = (ms: number) => act(async () => jest.advanceTimersByTime(ms));

/** How often the clock is looked at in some seconds. */
function looksAtClock(): number {
  const now = jest.spyOn(Date, 'now');
  jest.advanceTimersByTime(3000);
  // Read before the restore, which clears the recorded calls.
  const { length } = now.mock.calls;
  now.mockRestore();
  return length;
}

test('the time runs down to zero, and is then left alone until another begins', async () => {
  const inShort = () => new Date(Date.now() + 2500);
  const { result, rerender } = await renderHook((end: Date) => useTimeLeft(end), {
    initialProps: inShort(),
  });
  expect(result.current).toBe(2500);
  await pass(1000);
  expect(result.current).toBe(1500);
  // 6000 ms have passed of 2500, and the result stays at zero instead of going negative.
  await pass(5000);
  expect(result.current).toBe(0);
  expect(looksAtClock()).toBe(0);
  await rerender(inShort());
  expect(result.current).toBe(2500);
});

test('who leaves stops the count', async () => {
  const end = new Date(Date.now() + 60_000);
  const { unmount } = await renderHook(() => useTimeLeft(end));
  await unmount();
  expect(looksAtClock()).toBe(0);
});

test('an end that is no date leaves no time to count, and the page as it is', async () => {
  const { result } = await renderHook(() => useTimeLeft(new Date(Number.NaN)));
  expect(result.current).toBeNaN();
  expect(looksAtClock()).toBe(0);
});

test('a phone whose clock is wrong counts by the back end’s, which no late reply sets back', async () => {
  const anHourAgo = () => new Date(Date.now() - 3_600_000);
  noteBackEndTime(anHourAgo().toUTCString());
  const { result } = await renderHook(() => useTimeLeft(new Date('2031-05-04T11:00:10Z')));
  expect(result.current).toBe(10_000);
  await pass(1000);
  // This reply puts the back end at 10:59:59, though the count has reached 11:00:01. A second
  // later it would be 11:00:00, so the count holds at 9000; three seconds on it is 11:00:03, which
  // leaves 7000.
  noteBackEndTime(new Date(anHourAgo().getTime() - 2000).toUTCString());
  await pass(1000);
  expect(result.current).toBe(9000);
  await pass(3000);
  expect(result.current).toBe(7000);
});
