export type Holding = { value: number; dayChange?: number };

/** By how many percent all holdings together changed today; nothing where there are none, or one doesn’t say. */
export function dayPerformance(holdings: Holding[]): number | undefined {
  const value = holdings.reduce((sum, holding) => sum + holding.value, 0);
  const change = holdings.reduce((sum, { dayChange = 0 }) => sum + dayChange, 0);
  const isKnown = holdings.every(({ dayChange }) => dayChange !== undefined);
  if (value <= 0 || !isKnown) return undefined;
  // What was worth nothing this morning has no percentage.
  return value > change ? (change / (value - change)) * 100 : 0;
}
