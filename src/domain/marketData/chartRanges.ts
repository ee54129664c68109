import { format } from 'date-fns/format';
import type { ChartRange } from './endpoints';

/** How a touched point's time is told in each range, the shortest range first. */
const LABELS: Record<ChartRange, string> = {
  '1d': 'h:mm a',
  '1w': 'EEE h:mm a',
  '1m': 'MMM d h:mm a',
  '1y': 'MMM d',
  all: 'MMM d, yyyy',
};

export const CHART_DATE_RANGES = Object.keys(LABELS) as ChartRange[];

export const dateTextFormatter = (range: ChartRange) => (date: Date) => format(date, LABELS[range]);
