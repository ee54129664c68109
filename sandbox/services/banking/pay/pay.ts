import { addDays } from 'date-fns';
import { perCustomer } from '../../../framework/perState.ts';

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
    nextAt: addDays(clock.now(), DAYS_BETWEEN_PAYDAYS - DAYS_SINCE_PAYDAY).getTime(),
    advances: [],
  }),
);
