import type { FinancialDevicesArgs } from '@/domain/financialDevices/endpoints';

/** What the lists are asked for with, and so kept under. */
export const banksOf = (userId: string) => ({ userId, nameWithoutLastFour: true });
export const cardsOf = (userId: string) => ({ userId, oneTimeUse: 'false' as const });
export const devicesOf = (userId: string): FinancialDevicesArgs => ({
  user_id: userId,
  device_type: ['BANK_ACCOUNT'],
});
