/*
 * Tests the hooks that depend on time: the debounced ones, the text that ages and the limit on
 * pull-to-refresh. Fake timers stand in for the clock, so each test moves time by exact steps and
 * reads the hook's result between them.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { FlagClientContext } from '@/core/flags/flagClient';
import { createStore } from '@/core/store/createStore';
import { createDefaultsFlagClient } from '@/platform/flags/FlagClient';
import { useDebouncedInputOutput, useDebounceState } from './debounce';
import { useAsTimePasses } from './useAsTimePasses';
import { useRefetchOrDelay } from './useRefetchOrDelay';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The async form also lets promises settle between timers, which the debounced callback needs;
 * `act` then applies the state they set.
 */
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('a late answer for an earlier text never replaces the present one', async () => {
  const answerAfter: Record<string, number> = { ma: 900, main: 100 };
  // "mainz" has no entry in the table, so it fails without a set wait.
  const callback = async (text: string) => {
    await new Promise((resolve) => setTimeout(resolve, answerAfter[text]));
    if (text === 'mainz') throw new Error('no such street');
    return `found ${text}`;
  };
  const { result, rerender } = await renderHook(
    (props: { input: string; skip?: boolean }) =>
      useDebouncedInputOutput({ ...props, callback, debounceMs: 250 }),
    { initialProps: { input: 'ma' } },
  );
  // "ma" is asked at 250 ms and would answer at 1150. "main" comes at 300, is asked at 550 and
  // answers at 650, so it shows at 660 and must still stand once the answer for "ma" has come.
  await wait(300);
  await rerender({ input: 'main' });
  await wait(360);
  expect(result.current).toBe('found main');
  await wait(2000);
  expect(result.current).toBe('found main');

  await rerender({ input: 'mainz' });
  await wait(1000);
  expect(result.current).toBeUndefined();
  await rerender({ input: 'main' });
  await wait(1000);
  await rerender({ input: 'main', skip: true });
  expect(result.current).toBeUndefined();
});

test('the debounced copy follows once the value rests', async () => {
  const { result, rerender } = await renderHook(
    (value: string) => useDebounceState(value, { msDelay: 300 }),
    { initialProps: 'a' },
  );
  expect(result.current).toBe('a');
  await rerender('b');
  await wait(200);
  await rerender('c');
  // At 400 ms "b" would have arrived, had "c" not cancelled its timer at 200. The timer for "c"
  // ends at 500.
  await wait(200);
  expect(result.current).toBe('a');
  await wait(100);
  expect(result.current).toBe('c');
});

test('a text about the time stays true on a page that stays open', async () => {
  const begun = Date.now();
  const { result } = await renderHook(() =>
    useAsTimePasses(() => `${Math.floor((Date.now() - begun) / 60_000)} minutes ago`),
  );
  expect(result.current).toBe('0 minutes ago');
  await wait(5 * 60_000);
  expect(result.current).toBe('5 minutes ago');
});

describe('pull-to-refresh', () => {
  const renderPull = (flagValue?: number) => {
    const store = createStore();
    const flags = createDefaultsFlagClient(() => {});
    // `??` lets a flag value of zero through, where `||` would fall back to the default.
    const client = { ...flags, variation: <T,>(_: string, value: T) => (flagValue as T) ?? value };
    const wrapper = ({ children }: PropsWithChildren) => (
      <Provider store={store}>
        <FlagClientContext value={client}>{children}</FlagClientContext>
      </Provider>
    );
    const refetch = jest.fn(() => 'fresh');
    return renderHook(() => useRefetchOrDelay(refetch), { wrapper });
  };

  test('refetches at once, then not before the delay has passed', async () => {
    const { result } = await renderPull();
    expect(result.current()).toBe('fresh');
    // The limit itself still counts as too early: 5000 ms after the first refetch is skipped, 5001
    // is not.
    await wait(5000);
    expect(result.current()).toBeUndefined();
    await wait(1);
    expect(result.current()).toBe('fresh');
  });

  test('a delay of zero turns it off', async () => {
    const { result } = await renderPull(0);
    expect(result.current()).toBeUndefined();
  });
});
