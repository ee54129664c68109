import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PressableContainer } from 'vantu-ui/atoms/PressableContainer';
import { Text } from 'vantu-ui/atoms/Text';
import { Bar } from 'vantu-ui/molecules/charts/Bar';
import { DynamicLineChart } from 'vantu-ui/molecules/charts/DynamicLineChart';
import { GradientBarChart } from 'vantu-ui/molecules/charts/GradientBarChart';
import Legend from 'vantu-ui/molecules/charts/Legend';
import { Line } from 'vantu-ui/molecules/charts/line/Line';
import { RoundedPieChart } from 'vantu-ui/molecules/charts/RoundedPieChart';
import { COLORS } from 'vantu-ui/theme/colors';
import { GallerySample } from './GallerySample';

const DAYS = Array.from({ length: 120 }, (_, index) => new Date(2026, 4, 1 + index));
const MONTHS = ['JUN', 'JUL', 'AUG', 'SEP'];

const balance = (index: number) => 2400 + 900 * Math.sin(index / 14) + (index % 9) * 40;
const dollars = (value: number | string) => `$${Math.round(Number(value)).toLocaleString('en-US')}`;
const thousands = (value: number | string) => `$${Number(value) / 1000}K`;
const monthOf = (date: string) =>
  new Date(date).toLocaleString('en-US', { month: 'short' }).toUpperCase();

export const GalleryCharts = () => (
  <>
    <Lines />
    <Bars />
    <Rings />
    <GallerySample label="Over time; on a phone, for a finger to follow">
      <DynamicLineChart
        testID="dynamic"
        data={DAYS.map((date, index) => ({ date, value: balance(index) }))}
        formatDate={(date) => date.toDateString()}
        formatValue={dollars}
        onPointSelected={() => {}}
        chartAccessibilityLabel="Price over four months"
      />
    </GallerySample>
  </>
);

const balances = {
  data: DAYS.map((date) => date.toISOString()),
  formatter: monthOf,
  interval: 30,
  intervalCompare: 15,
};

const Lines = () => (
  <>
    <GallerySample label="Line">
      <Line
        testID="savings"
        eyebrow="Savings balance"
        title="$12,345,678.90"
        color="accentA"
        lineGradient="savingsBalanceLineGraph"
        xAxis={balances}
        yAxis={{
          data: DAYS.map((_, index) => balance(index)),
          formatter: thousands,
          spokenFormatter: dollars,
        }}
        chartAccessibilityLabel="Your savings balance over the last four months"
      >
        <Text variant="title-xs-regular" color="contentTertiary" marginVertical="s">
          Updated today
        </Text>
      </Line>
    </GallerySample>
    <GallerySample label="Line, its values under the labels">
      <Line
        testID="scores"
        color="productCreditScorePrimary"
        smooth={false}
        showSymbol
        showYAxisOnXAxis
        xAxis={{ data: MONTHS, interval: 1 }}
        yAxis={{ data: [642, 655, { value: 655, showLabelAsDisabled: true }, 688], min: 620 }}
        chartAccessibilityLabel="Your credit score, 642 in June and 688 in September"
      />
    </GallerySample>
    <GallerySample label="Line, before its data is there">
      <Line
        eyebrow="Savings balance"
        isDataReady={false}
        xAxis={{ ...balances, data: [] }}
        yAxis={{ data: [] }}
      />
    </GallerySample>
  </>
);

const moneyIn = {
  color: 'checkingBarGraphItem',
  legend: { name: 'Money in', color: 'azure' },
  values: [3200, 3350, 3200, 4100],
} as const;
const moneyOut = {
  color: 'checkingBarGraphSecondaryItem',
  legend: { name: 'Money out', color: 'purpleLight' },
  values: [2900, 3600, 2450, 3300],
} as const;

const Bars = () => (
  <>
    <GallerySample label="Bars">
      <Bar
        testID="cash-flow"
        eyebrow="Cash flow"
        xAxis={{ data: MONTHS }}
        yAxis={{ data: [moneyIn, moneyOut], formatter: thousands, spokenFormatter: dollars }}
        chartAccessibilityLabel="Money in and money out since June"
      />
    </GallerySample>
    <GallerySample label="Bars, before their data is there">
      <Bar
        eyebrow="Cash flow"
        isDataReady={false}
        xAxis={{ data: [] }}
        yAxis={{ data: [moneyIn, moneyOut] }}
      />
    </GallerySample>
    <GallerySample label="Gradient bars; touch one">
      <GradientBarChart
        testID="gradient-bars"
        title="Points earned"
        xAxis={{ data: MONTHS }}
        yAxis={{
          data: [{ values: [120, 340, 260, 410] }],
          tooltipFormatter: (value) => `${value} points`,
        }}
        gradientColors={COLORS.gradients.creditBuilderStart}
        animationOptions={{ leftToRight: true }}
      />
    </GallerySample>
  </>
);

const SEGMENTS = [
  { value: 420.5, color: 'accentH', name: 'Food' },
  { value: 310, color: 'accentD', name: 'Shopping' },
  { value: 180.25, color: 'accentC', name: 'Transportation' },
  { value: 60, color: 'accentF', name: 'Entertainment' },
] as const;

function Rings() {
  const [selected, setSelected] = useState<number | null>(null);
  const segment = selected === null ? undefined : SEGMENTS[selected];
  const total = SEGMENTS.reduce((sum, { value }) => sum + value, 0);
  return (
    <>
      <GallerySample label="Ring; press the name of a part">
        <RoundedPieChart
          testID="ring"
          data={SEGMENTS}
          size={314}
          radius={24}
          selectedIndex={selected}
          chartAccessibilityLabel="Spending insights chart"
          legend={
            <>
              <Text variant="title-xs-regular" color="contentTertiary">
                {segment?.name ?? 'Spent this month'}
              </Text>
              <Text variant="title-xxl-bold">{`$${(segment?.value ?? total).toFixed(2)}`}</Text>
            </>
          }
        />
        <Box flexDirection="row" flexWrap="wrap" gap="s">
          {SEGMENTS.map(({ name }, index) => (
            <PressableContainer
              key={name}
              testID={`segment-${index}`}
              onPress={() => setSelected(index === selected ? null : index)}
            >
              <Text variant="title-xs-medium">{name}</Text>
            </PressableContainer>
          ))}
        </Box>
      </GallerySample>
      <GallerySample label="Ring without data, and loading">
        <Box flexDirection="row" justifyContent="space-around">
          <RoundedPieChart size={140} radius={12} />
          <RoundedPieChart size={140} radius={12} skeleton />
        </Box>
      </GallerySample>
      <GallerySample label="Legend, pressable and loading">
        <Legend
          testID="legend"
          items={SEGMENTS.map(({ name, color }) => ({ label: name, color }))}
          onPress={() => {}}
        />
        <Legend
          skeleton
          items={[0, 1, 2].map((index) => ({ label: `Category ${index}`, color: 'accentA' }))}
        />
      </GallerySample>
    </>
  );
}
