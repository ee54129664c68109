import { act, renderHook } from '@testing-library/react-native';
import { useRefresh } from './useRefresh';

test('the indicator shows until the fetch has ended, and a failure goes no further', async () => {
  let fail = (_: Error) => {};
  const onRefresh = () => new Promise<void>((_, reject) => (fail = reject));
  const { result } = await renderHook(() => useRefresh({ onRefresh }));
  expect(result.current.isRefreshing).toBe(false);

  let refreshed = Promise.resolve();
  await act(() => {
    refreshed = result.current.refresh();
  });
  expect(result.current.isRefreshing).toBe(true);
  await act(() => fail(new Error('offline')));
  expect(result.current.isRefreshing).toBe(false);
  await refreshed;
});
