/** How payments that are made by themselves are set up. */
export const PaymentSourceType = {
  LinkedAccount: 'LINKED_ACCOUNT',
  Pocket: 'POCKET',
  WalletDevice: 'WALLET_DEVICE',
} as const;
/**
 * The union of the values above. `endpoints.ts` has the same names with other spellings,
 * `LinkedAccount` for `LINKED_ACCOUNT`, so the import decides which texts are sent or compared.
 */
export type PaymentSourceType = (typeof PaymentSourceType)[keyof typeof PaymentSourceType];

export const AmountType = { MinimumPayment: 'MINIMUM_PAYMENT', Custom: 'CUSTOM' } as const;
export type AmountType = (typeof AmountType)[keyof typeof AmountType];

export const ScheduleType = { DueDate: 'DUE_DATE' } as const;
export type ScheduleType = (typeof ScheduleType)[keyof typeof ScheduleType];
