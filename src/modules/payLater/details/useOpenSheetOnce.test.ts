/*
 * Plays a customer who leaves the screen before the delay is over and returns later, with fake
 * timers in place of real waiting.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useOpenSheetOnce } from './useOpenSheetOnce';

let mockIsFocused = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockIsFocused }));

test('the sheet doesn’t follow who leaves the screen, but is there when they come back', async () => {
  jest.useFakeTimers();
  const open = jest.fn();
  const { rerender } = await renderHook(() => useOpenSheetOnce(true, open));
  const wait = (ms: number) => act(async () => jest.advanceTimersByTime(ms));
  await wait(300);
  mockIsFocused = false;
  await rerender(undefined);
  await wait(2000);
  expect(open).not.toHaveBeenCalled();
  mockIsFocused = true;
  await rerender(undefined);
  // The wait starts afresh on return; the 300 ms from before don't count towards it.
  await wait(500);
  expect(open).toHaveBeenCalledTimes(1);
});
