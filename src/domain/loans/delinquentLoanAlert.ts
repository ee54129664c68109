/** How long the most overdue loan has been so; each level is told of once. */
export const DELINQUENT_LOAN_ALERT = {
  FourDays: 'FOUR_DAYS',
  SevenDays: 'SEVEN_DAYS',
  FourteenDays: 'FOURTEEN_DAYS',
  TwentyEightDays: 'TWENTY_EIGHT_DAYS',
} as const;
export type DelinquentLoanAlert =
  (typeof DELINQUENT_LOAN_ALERT)[keyof typeof DELINQUENT_LOAN_ALERT];
