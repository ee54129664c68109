/** Amounts are whole cents inside; the back end's replies carry dollars. */
export const toDollars = (cents: number) => cents / 100;
export const toCents = (dollars: number) => Math.round(dollars * 100);

/** By how many percent a price or value changed. */
export const percentChange = (from: number, to: number) => ((to - from) / from) * 100;
