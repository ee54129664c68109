import { setItemInAsyncStorage } from '@/core/storage/asyncStorage';

/** What customers are reminded of once they have left it alone for long. */
export type Use =
  | 'GLOBAL_TRANSFER_SUBMITTED'
  | 'LAST_BILL_PAY_FLOW'
  | 'LAST_CASH_IN'
  | 'LAST_CASH_OUT'
  | 'LAST_VANTU_TO_VANTU_TRANSFER';

/** Under it the device keeps when the customer last did it, in milliseconds since the epoch. */
export const lastUseKey = (userId: string, use: Use) => `${userId}:${use}`;

export const noteUse = (userId: string, use: Use, at = Date.now()): Promise<void> =>
  setItemInAsyncStorage(lastUseKey(userId, use), String(at));
