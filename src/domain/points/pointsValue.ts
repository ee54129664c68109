/** The fewest points that can be turned into money. */
export const POINTS_MIN_REDEMPTION_AMOUNT = 25;

const POINTS_PER_DOLLAR = 100;

export const getPointsToDollar = (points: number): number => points / POINTS_PER_DOLLAR;
