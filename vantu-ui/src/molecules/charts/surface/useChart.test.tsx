import { renderHook } from '@testing-library/react-native';
import { useChart } from './useChart';

const mockCalls: unknown[] = [];
jest.mock('echarts/core', () => ({
  init: (_surface: unknown, _theme: unknown, { width }: { width: number }) => {
    mockCalls.push(`make ${width}`);
    return {
      setOption: () => {},
      dispatchAction: ({ type, dataIndex }: { type: string; dataIndex?: number }) =>
        mockCalls.push([type, dataIndex]),
      dispose: () => mockCalls.push(`dispose ${width}`),
    };
  },
}));

const calls = () => mockCalls.splice(0);

test('a chart goes before the next one is made, which takes over what was selected', async () => {
  const surface = { current: {} };
  const { rerender, unmount } = await renderHook(
    (props: { width: number; selectedIndex: number | null }) =>
      useChart(surface, { option: { series: [] }, height: 100, ...props }),
    { initialProps: { width: 300, selectedIndex: null } },
  );
  expect(calls()[0]).toBe('make 300');

  await rerender({ width: 300, selectedIndex: 2 });
  expect(calls()).toEqual([
    ['downplay', undefined],
    ['highlight', 2],
  ]);

  await rerender({ width: 400, selectedIndex: 2 });
  expect(calls()).toEqual(['dispose 300', 'make 400', ['downplay', undefined], ['highlight', 2]]);

  await unmount();
  expect(calls()).toEqual(['dispose 400']);
});
