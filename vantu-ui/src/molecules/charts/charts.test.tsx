import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from '../../testing/renderInKit';
import { Bar } from './Bar';
import { isLonePoint } from './line/createChartOption';
import { Line } from './line/Line';
import { createChartOption } from './RoundedPieChart';
import type { ChartSurfaceProps } from './surface/chartSurfaceProps';

const mockSurface = jest.fn((_props: ChartSurfaceProps) => null);
jest.mock('./surface/ChartSurface', () => ({
  ChartSurface: (props: ChartSurfaceProps) => mockSurface(props),
}));

async function drawnSeries() {
  const chart = screen.getByLabelText('Chart');
  const layout = { nativeEvent: { layout: { width: 380 } } };
  await fireEvent(chart.children[0] as typeof chart, 'layout', layout);
  const option = mockSurface.mock.lastCall?.[0].option as { series: { data: unknown[] }[] };
  return option.series.map(({ data }) => data);
}

const days = Array.from({ length: 90 }, (_, index) => `Day ${index}`);
const labels = () =>
  screen.queryAllByTestId('line-chart-x-axis-label').map(({ props }) => props.children);

test.each([
  [{ interval: 30, intervalCompare: 15 }, ['Day 15', 'Day 45', 'Day 75']],
  [{ interval: 45 }, ['Day 0', 'Day 45']],
  [{ interval: 0 }, []],
  [{}, []],
])('the row under a line shows the labels of %j', async (choice, expected) => {
  await renderInKit(<Line testID="line" xAxis={{ data: days, ...choice }} yAxis={{ data: [] }} />);
  expect(labels()).toEqual(expected);
});

test('a line has no more points than its axis, and its values can stand under the labels', async () => {
  await renderInKit(
    <Line
      testID="line"
      showYAxisOnXAxis
      chartAccessibilityLabel="Chart"
      xAxis={{ data: ['Jun', 'Jul'], interval: 1 }}
      yAxis={{ data: [642, { value: 655, showLabelAsDisabled: true }, 688] }}
    />,
  );
  expect(await drawnSeries()).toEqual([[642, 655]]);
  expect(labels()).toEqual(['Jun', 642, 'Jul', 655]);
});

test('screen readers hear the figures in place of the drawing', async () => {
  await renderInKit(
    <>
      <Line
        chartAccessibilityLabel="Balance"
        xAxis={{ data: ['Jun', 'Jul', 'Aug'], interval: 1 }}
        yAxis={{
          data: [1512.34, null, { value: 2000 }],
          formatter: (value) => `$${Number(value) / 1000}k`,
        }}
      />
      <Bar
        chartAccessibilityLabel="Cash flow"
        xAxis={{ data: ['Jun', 'Jul'] }}
        yAxis={{
          data: [
            {
              values: [1500, 2],
              color: 'checkingBarGraphItem',
              legend: { name: 'In', color: 'azure' },
            },
            { values: [9], color: 'checkingBarGraphItem', legend: { name: 'Out', color: 'azure' } },
          ],
          formatter: (value) => `$${value / 1000}k`,
          spokenFormatter: (value) => `$${value}`,
        }}
      />
    </>,
  );
  expect(screen.getByLabelText('Balance')).toHaveAccessibilityValue({
    text: 'Jun: $1.51k, Aug: $2k',
  });
  expect(screen.getByLabelText('Cash flow')).toHaveAccessibilityValue({
    text: 'Jun, In $1500, Out $9. Jul, In $2',
  });
});

test.each([
  [[5], false, [5]],
  [[5, null, 6, 7], false, [5]],
  [[5, null, 6, 7], true, []],
  [[null, 5, null], true, [5]],
])('of %j, with gaps bridged: %s, %j stand alone', (values, isBridged, expected) => {
  expect(values.filter((_, index) => isLonePoint(values, index, isBridged))).toEqual(expected);
});

test('bars wait for their data, their names do not', async () => {
  const series = [
    { values: [1], color: 'checkingBarGraphItem', legend: { name: 'In', color: 'azure' } },
    {
      values: [2],
      color: 'checkingBarGraphSecondaryItem',
      legend: { name: 'Out', color: 'azure' },
    },
  ] as const;
  const chart = (isDataReady: boolean) => (
    <Bar
      isDataReady={isDataReady}
      xAxis={{ data: ['Jun'] }}
      yAxis={{ data: series }}
      chartAccessibilityLabel="Chart"
    />
  );
  const { rerender } = await renderInKit(chart(false));
  expect(await drawnSeries()).toEqual([[], []]);
  expect(screen.getByText('Out')).toBeTruthy();
  await rerender(chart(true));
  expect(await drawnSeries()).toEqual([[1], [2]]);
});

test('a ring is as thick as told, with gaps only between parts', () => {
  const part = { value: 1, color: 'azure' } as const;
  const ring = (count: number) => createChartOption(Array(count).fill(part), 314, 24).series[0];
  expect(Number.parseFloat(ring(2)?.radius[0] ?? '')).toBeCloseTo(84.7133);
  expect([ring(0), ring(1), ring(2)].map((series) => series?.padAngle)).toEqual([0, 0, 2.5]);
});
