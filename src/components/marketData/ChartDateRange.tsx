import { SegmentedControl } from 'vantu-ui/molecules/SegmentedControl';
import { CHART_DATE_RANGES } from '@/domain/marketData/chartRanges';
import type { ChartRange } from '@/domain/marketData/endpoints';

interface ChartDateRangeProps {
  selectedRange: ChartRange;
  onOptionChange: (range: ChartRange) => void;
}

const LABELS = CHART_DATE_RANGES.map((range) => range.toUpperCase());

/** Chooses how far back a chart reaches. */
export const ChartDateRange = ({ selectedRange, onOptionChange }: ChartDateRangeProps) => (
  <SegmentedControl
    options={LABELS}
    selectedIndex={CHART_DATE_RANGES.indexOf(selectedRange)}
    onOptionChange={(index) => onOptionChange(CHART_DATE_RANGES[index] ?? '1d')}
    testID="chart-date-range"
  />
);
