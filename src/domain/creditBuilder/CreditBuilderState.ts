/** Where the account's payments stand. */
export const CreditBuilderState = {
  Completed: 'Completed',
  Overdue: 'Overdue',
  AutopayOff: 'AutopayOff',
  AutopayAtRisk: 'AutopayAtRisk',
  AutopayOn: 'AutopayOn',
  AutopayError: 'AutopayError',
} as const;
/**
 * Shares the object's name, so one import gives both the values and the union of their strings.
 */
export type CreditBuilderState = (typeof CreditBuilderState)[keyof typeof CreditBuilderState];
