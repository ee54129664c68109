/** How often a transfer is made. */
export const TRANSFER_FREQUENCY = {
  OneTime: 'ONE_TIME',
  Daily: 'DAILY',
  Weekly: 'WEEKLY',
  EveryOtherWeek: 'EVERY_OTHER_WEEK',
  Monthly: 'MONTHLY',
  EndOfMonth: 'END_OF_MONTH',
  UponDirectDeposit: 'UPON_DIRECT_DEPOSIT',
} as const;
/**
 * A union of the values, not the keys: 'ONE_TIME' fits, 'OneTime' does not. New entries join it by
 * themselves.
 */
export type TransferFrequency = (typeof TRANSFER_FREQUENCY)[keyof typeof TRANSFER_FREQUENCY];
