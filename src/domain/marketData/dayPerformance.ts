export type Holding = { value: number; dayChange: number };

/** By how many percent all holdings together changed today; nothing where there are none. */
export function dayPerformance(holdings: Holding[]): number | undefined {
  const value = holdings.reduce((sum, holding) => sum + holding.value, 0);
  const change = holdings.reduce((sum, { dayChange }) => sum + dayChange, 0);
  if (value <= 0) return undefined;
  // What was worth nothing this morning has no percentage.
  return value > change ? (change / (value - change)) * 100 : 0;
}
