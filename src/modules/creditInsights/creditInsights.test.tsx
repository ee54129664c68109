/*
 * Checks that the labels under the credit score chart match the points drawn, including a month
 * without a score. The drawing surface is replaced by a mock, so the test reads the chart's option
 * object instead of pixels.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderInKit } from 'vantu-ui/testing/renderInKit';
import { CreditInsightsChart } from './history/CreditInsightsChart';

interface Option {
  xAxis: { data: string[]; axisLabel: { formatter: (value: string, index: number) => string } };
  series: [{ data: unknown[] }];
}

/**
 * The "mock" prefix is required: Jest lets a hoisted factory refer to outside variables with that
 * prefix.
 */
const mockSurface = jest.fn((_props: { option: unknown }) => null);
jest.mock('vantu-ui/molecules/charts/surface/ChartSurface', () => ({
  // Wrapped in a function because the factory runs during the imports, before mockSurface has its
  // value.
  ChartSurface: (props: { option: unknown }) => mockSurface(props),
}));

test('each month of the chart shows the score that is drawn above it', async () => {
  const scores = [642, 655, null, 688];
  // Index 0 gives 2026-06-01 and index 3 gives 2026-09-01; a fifth score would yield a malformed
  // month.
  const history = scores.map((credit_score, index) => ({
    date: `2026-0${index + 6}-01`,
    credit_score,
  }));
  await renderInKit(<CreditInsightsChart scoreHistory={history} />);
  const [picture] = screen.getByLabelText('Your credit score by month').children;
  // Nothing is measured in a test, so the width has to be supplied by hand.
  const layout = { nativeEvent: { layout: { width: 380 } } };
  await fireEvent(picture as never, 'layout', layout);

  const option = mockSurface.mock.lastCall?.[0].option as Option;
  // The engine counts from the first month in sight, so that the index says nothing.
  const labels = option.xAxis.data.map((month) => option.xAxis.axisLabel.formatter(month, 0));
  expect(option.series[0].data).toEqual(scores);
  expect(labels).toEqual([
    '{value|Jun}\n{yValue|642}',
    '{value|Jul}\n{yValue|655}',
    '{value|Aug}\n{yValue|–}',
    '{value|Sep}\n{yValue|688}',
  ]);
});
