import { type ReactNode, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { Text } from 'vantu-ui/atoms/Text';
import { DynamicLineChart } from 'vantu-ui/molecules/charts/DynamicLineChart';
import type { ColorKey } from 'vantu-ui/theme/colors';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { dateTextFormatter } from '@/domain/marketData/chartRanges';
import type { ChartRange } from '@/domain/marketData/endpoints';
import type { ChartPoint } from '@/domain/marketData/performance';
import { PerformanceLabel } from '../PerformanceLabel';
import { ChartDateRange } from './ChartDateRange';
import './strings';

/** Dollars, where they are known, and percent, with their signs. */
export type ValueChange = { dollars?: number; percent: number };

interface ValueGraphProps<Point extends ChartPoint> {
  /** What the graph is of. */
  header?: ReactNode;
  /** Of the chosen range, the oldest first; none while they are on their way. */
  points: readonly Point[] | undefined;
  hasFailed: boolean;
  /** The value of now, in dollars. */
  latest: number | undefined;
  formatLatest?: (value: string) => string;
  /** Since the range began, up to a point of it or to now. */
  changeUpTo: (point: Point | undefined) => ValueChange | undefined;
  range: ChartRange;
  onRangeChange: (range: ChartRange) => void;
  color: ColorKey;
  chartLabel: string;
  testID: string;
}

const CHART_HEIGHT = 168;

/** What something is worth, and how it came there. A finger on the line asks for an earlier time. */
export function ValueGraph<Point extends ChartPoint>(props: ValueGraphProps<Point>) {
  const {
    points,
    latest,
    range,
    formatLatest = String,
    testID,
    changeUpTo,
    hasFailed,
    header,
    color,
    chartLabel,
    onRangeChange,
  } = props;
  const [selected, setSelected] = useState<Point>();
  const formatDate = dateTextFormatter(range);
  const change = changeUpTo(selected);
  const shown = selected ? selected.value : latest;
  const text = shown === undefined ? templateTs1('currencyDefaultValue') : toCurrencyFormat(shown);
  const isLoading = points === undefined && !hasFailed;
  return (
    <Box testID={testID}>
      {header}
      <Text
        variant="title-xxl-bold"
        color="contentPrimary"
        skeleton={isLoading && shown === undefined}
        skeletonOptions={{ width: 180 }}
        testID={`${testID}-value`}
      >
        {selected ? text : formatLatest(text)}
      </Text>
      <Box minHeight={24} marginBottom="s">
        {change ? (
          <PerformanceLabel
            value={change.dollars}
            performance={change.percent}
            openMarketSuffix={selected ? undefined : templateTs1(`assetGraphRange${range}`)}
          />
        ) : null}
      </Box>
      <Box minHeight={CHART_HEIGHT} justifyContent="center" marginBottom="m">
        {isLoading ? <Skeleton height={CHART_HEIGHT} borderRadius={16} /> : null}
        {points?.length ? (
          <DynamicLineChart
            data={points}
            color={color}
            height={CHART_HEIGHT}
            formatDate={formatDate}
            formatValue={toCurrencyFormat}
            onPointSelected={setSelected}
            chartAccessibilityLabel={chartLabel}
            testID={`${testID}-chart`}
          />
        ) : null}
        {isLoading || points?.length ? null : (
          <Text variant="title-s-regular" color="contentSecondary" textAlign="center">
            {templateTs1('assetGraphUnavailable')}
          </Text>
        )}
      </Box>
      <ChartDateRange selectedRange={range} onOptionChange={onRangeChange} />
    </Box>
  );
}
