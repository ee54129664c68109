import {
  DELINQUENT_LOAN_ALERT,
  type DelinquentLoanAlert,
} from '@/domain/loans/delinquentLoanAlert';

const DAYS_LATE: Record<DelinquentLoanAlert, number> = {
  [DELINQUENT_LOAN_ALERT.FourDays]: 4,
  [DELINQUENT_LOAN_ALERT.SevenDays]: 7,
  [DELINQUENT_LOAN_ALERT.FourteenDays]: 14,
  [DELINQUENT_LOAN_ALERT.TwentyEightDays]: 28,
};

/** The highest level that a payment has reached; nothing while it is hardly late. */
export const getDelinquentLoanAlert = (daysLate: number): DelinquentLoanAlert | undefined =>
  Object.values(DELINQUENT_LOAN_ALERT).findLast((alert) => daysLate >= DAYS_LATE[alert]);

/** Where the device remembers that the customer was told. */
export const delinquentLoanAlertKey = (
  userId: string,
  alert: DelinquentLoanAlert,
  pocketId: string,
) => `${userId}:SEEN_${DAYS_LATE[alert]}_DAYS_DELINQUENT_LOAN_ALERT:${pocketId}`;
