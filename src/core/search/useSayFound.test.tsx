/*
 * Plays a series of renders through `useSayFound` on fake timers and checks what is announced
 * after each. The hook remembers the last search and rows between steps, so the order of the steps
 * is part of each case.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AnnouncementContext } from 'vantu-ui/accessibility/AnnouncementContext';
import { useSayFound } from './useSayFound';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * Undefined rows are still on their way, and an empty list found nothing. Without `said`, silence
 * is expected.
 */
type Step = [search: string, rows: string[] | undefined, said?: string];

test.each<[string, Step[]]>([
  [
    'a list that comes and grows',
    [
      ['', undefined],
      ['', ['a']],
      ['', ['a', 'b']],
    ],
  ],
  [
    'a search, whose rows come later and grow',
    [
      ['', ['a', 'b', 'c']],
      ['x', ['a', 'b', 'c']],
      ['x', undefined],
      ['x', ['b', 'c'], 'Showing 2 results'],
      ['x', ['b', 'c', 'd']],
    ],
  ],
  [
    'a filter that leaves all as it was',
    [
      ['', ['a']],
      ['x', undefined],
      ['x', ['a'], 'Showing 1 result'],
      ['x', ['a', 'b']],
    ],
  ],
  [
    'a search that finds nothing, and is cleared',
    [
      ['', ['a', 'b']],
      ['x', []],
      ['', ['a', 'b'], 'Showing 2 results'],
    ],
  ],
])('of %s it says only what the customer asked for', async (_, steps) => {
  const announce = jest.fn();
  const wrapper = ({ children }: PropsWithChildren) => (
    <AnnouncementContext value={{ announce }}>{children}</AnnouncementContext>
  );
  // The loop renders the first step again; with the same search and rows the effect doesn't rerun.
  const [[firstSearch, firstRows]] = steps as [Step];
  const { rerender } = await renderHook(
    ({ search, rows }: { search: string; rows?: string[] }) => useSayFound(rows, search),
    { wrapper, initialProps: { search: firstSearch, rows: firstRows } },
  );
  for (const [search, rows, said] of steps) {
    announce.mockClear();
    await rerender({ search, rows });
    // Longer than the hook's half second, so a pending announcement is out before the next step.
    await act(async () => jest.advanceTimersByTime(1000));
    expect(announce.mock.calls.map(([text]) => text)).toEqual(said ? [said] : []);
  }
});
