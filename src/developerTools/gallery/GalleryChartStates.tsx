import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Bar } from 'vantu-ui/molecules/charts/Bar';
import { DynamicLineChart } from 'vantu-ui/molecules/charts/DynamicLineChart';
import { Line } from 'vantu-ui/molecules/charts/line/Line';
import { RoundedPieChart } from 'vantu-ui/molecules/charts/RoundedPieChart';
import { COLORS } from 'vantu-ui/theme/colors';
import { GallerySample } from './GallerySample';

const MONTHS = ['JUN', 'JUL', 'AUG', 'SEP'];
const LONG_MONTHS = ['September 2025', 'October 2025', 'November 2025', 'December 2025'];

const shortDollars = (value: number | string) =>
  Number(value).toLocaleString('en-US', {
    style: 'currency',
    currency: 'USD',
    notation: 'compact',
    maximumFractionDigits: 1,
  });

const LINES: Record<string, { months?: string[]; values: (number | null)[] }> = {
  'One point': { months: ['DEC'], values: [1250] },
  'Nothing saved yet': { values: [0, 0, 0, 0] },
  'Below zero': { values: [400, -250, -900, 120] },
  'Millions, long labels': { months: LONG_MONTHS, values: [8.2e6, 9.9e6, 1.25e7, 1.234e7] },
  'A month is missing': { values: [1200, null, 1500, 1700] },
};

const BARS: Record<string, { months?: string[]; moneyIn: number[]; moneyOut: number[] }> = {
  'The first day': { months: ['DEC'], moneyIn: [0], moneyOut: [0] },
  'No month yet': { months: [], moneyIn: [], moneyOut: [] },
  'Below zero': { moneyIn: [900, 1200, 300, 800], moneyOut: [-400, -1500, -200, -950] },
  'Millions, long labels': {
    months: LONG_MONTHS,
    moneyIn: [8.2e6, 9.9e6, 1.25e7, 1.234e7],
    moneyOut: [12, 4.4e6, 9e6, 100],
  },
};

/** The same charts with figures that are hard to draw. */
export const GalleryChartStates = () => (
  <>
    {Object.entries(LINES).map(([label, { months = MONTHS, values }]) => (
      <GallerySample key={label} label={label}>
        <Line
          xAxis={{ data: months, interval: 1 }}
          yAxis={{ data: values, formatter: shortDollars }}
          chartAccessibilityLabel="Balance"
        />
      </GallerySample>
    ))}
    <ScoreHistory />
    {Object.entries(BARS).map(([label, { months = MONTHS, moneyIn, moneyOut }]) => (
      <GallerySample key={label} label={label}>
        <Bar
          xAxis={{ data: months }}
          yAxis={{
            data: [
              {
                values: moneyIn,
                color: 'checkingBarGraphItem',
                legend: { name: 'Money in', color: 'azure' },
              },
              {
                values: moneyOut,
                color: 'checkingBarGraphSecondaryItem',
                legend: { name: 'Money out', color: 'purpleLight' },
              },
            ],
            formatter: shortDollars,
          }}
          chartAccessibilityLabel="Cash flow"
        />
      </GallerySample>
    ))}
    <GallerySample label="A single part, and very small ones">
      <Box flexDirection="row" justifyContent="space-around">
        <RoundedPieChart size={160} radius={16} data={[{ value: 12, color: 'accentH' }]} />
        <RoundedPieChart
          size={160}
          radius={16}
          data={[
            { value: 12_345_678.9, color: 'accentH' },
            { value: 0.01, color: 'accentD' },
            { value: 900_000, color: 'accentC' },
            { value: 0, color: 'accentF' },
          ]}
          legend={<Text variant="title-xs-bold">$13,245,678.91</Text>}
        />
      </Box>
    </GallerySample>
    <GallerySample label="Over time: one point, and none">
      <DynamicLineChart height={60} data={[{ date: new Date(), value: 12 }]} />
      <DynamicLineChart height={60} data={[]} />
    </GallerySample>
  </>
);

const SCORES = ['642', '655', '655', '688', '702', '699'];

/** Labels that the engine draws itself hold a date and a score, each in its own look. */
const ScoreHistory = () => (
  <GallerySample label="Scores, the latest in sight">
    <Line
      color="productCreditScorePrimary"
      smooth={false}
      showSymbol
      connectNulls
      animation={false}
      showYAxisOnXAxis
      showCustomXLabels
      showChartXLabels={false}
      areaStyle={{
        color: {
          type: 'linear',
          x: 0,
          y: 0,
          x2: 0,
          y2: 1.1,
          colorStops: [
            { offset: 0, color: COLORS.colors.productCreditBuilderPrimary },
            { offset: 1, color: 'rgba(193, 87, 235, 0)' },
          ],
        },
      }}
      dataZoom={[{ type: 'inside', start: 20, end: 100, filterMode: 'none', zoomLock: true }]}
      customGridConfig={{ containLabel: true, top: '0', bottom: '0', left: '32', right: '12' }}
      xAxis={{
        data: SCORES.map((_, index) => `Jul ${index * 5 + 1}`),
        formatter: (date, index) => `{value|${date}}\n{yValue|${SCORES[index + 1]}}`,
        interval: 0,
        labelMargin: 12,
        rich: {
          value: { color: 'contentTertiary', textVariant: 'title-xs-medium', fontWeight: '500' },
          yValue: { color: 'contentPrimary', textVariant: 'title-xs-bold', fontWeight: '700' },
        },
      }}
      yAxis={{ data: SCORES, max: 710, min: 632, interval: 39, splitNumber: 1, labelMargin: 18 }}
      chartAccessibilityLabel="Your credit score"
    />
  </GallerySample>
);
