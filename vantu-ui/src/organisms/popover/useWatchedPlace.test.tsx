/*
 * Follows a mocked element through its whole watch: it moves, is no longer watched, and is gone
 * when the watch begins again.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { HostInstance } from 'react-native';
import { useWatchedPlace } from './useWatchedPlace';

test('an element is followed until nobody watches it, or it is gone', async () => {
  jest.useFakeTimers();
  let y = 0;
  // Answers at once with the current `y` as the place on the page, so changing the variable moves
  // the element.
  const measure = jest.fn<void, Parameters<HostInstance['measure']>>((tell) =>
    tell(0, 0, 100, 40, 16, y),
  );
  const element = { current: { measure } as unknown as HostInstance | null };
  const places: (number | undefined)[] = [];
  const { rerender } = await renderHook(
    ({ isWatched }: { isWatched: boolean }) =>
      useWatchedPlace(element, isWatched, (place) => places.push(place?.y)),
    { initialProps: { isWatched: true } },
  );
  const pass = () => act(() => jest.advanceTimersByTimeAsync(100));
  await pass();
  y = 300;
  await pass();
  // Many frames pass, but a place is told only when it differs from the last.
  expect(places).toEqual([0, 300]);

  await rerender({ isWatched: false });
  const looks = measure.mock.calls.length;
  y = 200;
  await pass();
  expect(measure).toHaveBeenCalledTimes(looks);

  element.current = null;
  await rerender({ isWatched: true });
  // The move to 200 went unseen. A new watch starts afresh and, finding no element, tells
  // undefined once.
  expect(places).toEqual([0, 300, undefined]);
  jest.useRealTimers();
});
