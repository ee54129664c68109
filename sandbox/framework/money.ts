/** Amounts are whole cents inside; the back end's replies carry dollars. */
export const toDollars = (cents: number) => cents / 100;
export const toCents = (dollars: number) => Math.round(dollars * 100);
