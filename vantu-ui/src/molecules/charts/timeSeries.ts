/** What something was worth at a moment. */
export interface DatedValue {
  date: Date;
  value: number;
}

export interface TimeSeriesPoint {
  date: Date;
  value: readonly [x: number, y: number];
  name?: string;
}

/** Keeps every so many-th point and puts the others on the straight line between two that stay. */
export function interpolateData(points: readonly TimeSeriesPoint[], step: number) {
  const stride = Math.max(1, Math.floor(step) || 1);
  const filled: TimeSeriesPoint[] = [];
  for (let index = 0; index < points.length; index += stride) {
    const point = points[index];
    const next = points[index + stride];
    if (!point) break;
    const date = new Date(point.date.getTime() + index * 1000);
    const start = point.value[1];
    const rise = next ? (next.value[1] - start) / stride : 0;
    for (let place = 0; place < (next ? stride : 1); place += 1) {
      const x = filled.length;
      filled.push({ name: String(x), date, value: [x, start + rise * place] });
    }
  }
  return filled;
}

const SAMPLE_COUNT = 10;

/** Ten points that stand for as many stretches of the series; a shorter one stays as it is. */
export function getAveraged10Items(points: readonly TimeSeriesPoint[]): readonly TimeSeriesPoint[] {
  const size = Math.floor(points.length / SAMPLE_COUNT);
  if (size === 0) return points;
  return Array.from({ length: SAMPLE_COUNT }, (_, index) => {
    const isLast = index === SAMPLE_COUNT - 1;
    const bucket = points.slice(index * size, isLast ? undefined : (index + 1) * size);
    const total = bucket.reduce((sum, { value }) => sum + value[1], 0);
    const middle = bucket[Math.floor(bucket.length / 2)] as TimeSeriesPoint;
    return {
      name: String(index + 1),
      date: middle.date,
      value: [index + 1, total / bucket.length] as const,
    };
  });
}
