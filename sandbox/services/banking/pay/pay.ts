import { perCustomer } from '../../../framework/perState.ts';
import { DAY_IN_MS } from '../calendar.ts';

export const DAYS_BETWEEN_PAYDAYS = 14;
/** Between the latest payday and the day on which the account is first looked at. */
export const DAYS_SINCE_PAYDAY = 5;

type Pay = {
  employer: string;
  /** The next payday. */
  nextAt: number;
  /** Cents that were paid out early, which the employer takes out of the next paycheck. */
  advances: number[];
};

/** What is known of the customer's next paycheck, wherever it is sent. */
export const payOf = perCustomer(
  ({ clock }): Pay => ({
    employer: 'Northwind Payroll',
    nextAt: clock.now() + (DAYS_BETWEEN_PAYDAYS - DAYS_SINCE_PAYDAY) * DAY_IN_MS,
    advances: [],
  }),
);
