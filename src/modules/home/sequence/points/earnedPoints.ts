/** How many points came in since the customer last heard of them; redeemed ones are no news. */
export const earnedPoints = (balance: number, lastSeen = 0): number =>
  Math.max(0, Math.round((balance - lastSeen) * 100) / 100);

/** Whole, or to one decimal. */
export const formatPoints = (points: number): string =>
  points.toLocaleString('en-US', {
    minimumFractionDigits: Number.isInteger(points) ? 0 : 1,
    maximumFractionDigits: 1,
  });
