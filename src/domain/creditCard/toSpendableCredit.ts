/** In whole dollars: rounded up, it would be more than there is. Whoever owes more than the limit has none. */
export const toSpendableCredit = (available?: number): number | undefined =>
  available === undefined ? undefined : Math.max(Math.floor(available), 0);
