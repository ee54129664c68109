export type Holding = { value: number; dayChange: number };

/** By how many percent all holdings together changed today; nothing when they began the day empty. */
export function dayPerformance(holdings: Holding[]): number | undefined {
  const change = holdings.reduce((sum, { dayChange }) => sum + dayChange, 0);
  const before = holdings.reduce((sum, { value }) => sum + value, 0) - change;
  return before > 0 ? (change / before) * 100 : undefined;
}
