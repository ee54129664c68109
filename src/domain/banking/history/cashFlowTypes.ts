import type { DateInput } from '@/core/dates/readDate';

/** What the back end says of an account's days. */
export type ActivityReply = {
  /** Now, in dollars. */
  balance?: number | string;
  /** The latest day first. */
  activity?: { date: string; balance_inflow: number; balance_outflow: number }[];
};

/** The days a chart covers. */
export type ChartRange = { startDate?: DateInput; endDate?: DateInput };

export type CashFlowByTypeArgs = {
  acctType: string;
  /** What the chart ends at. */
  acctBalance?: string;
  userId: string;
  userTimeZone: string;
  startDate?: string;
  endDate?: string;
};

export type PocketCashFlowArgs = {
  userId: string;
  pocketId?: string;
  userTimeZone?: string;
  startDate?: string;
  endDate?: string;
};

/** One balance a day, the oldest first; days to come have none. */
export type DailyBalanceHistory = { dates: string[]; balances: number[] };

/** Dollars in and out of each month, the oldest first. */
export type MonthlyCashFlow = {
  months: string[];
  cashFlow: { inflow: number; outflow: number }[];
};
