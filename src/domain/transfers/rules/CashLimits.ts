/** Dollars that a customer may hand in or take out at stores. */
export type CashLimits = {
  daily_limit?: number;
  daily_limit_used?: number;
  weekly_limit?: number;
  weekly_limit_used?: number;
};

/** Nothing unless both are known. */
const subtract = (limit?: number, used?: number): number | undefined =>
  limit === undefined || used === undefined ? undefined : Math.max(limit - used, 0);

export const leftThisDay = (limits?: CashLimits) =>
  subtract(limits?.daily_limit, limits?.daily_limit_used);
export const leftThisWeek = (limits?: CashLimits) =>
  subtract(limits?.weekly_limit, limits?.weekly_limit_used);
