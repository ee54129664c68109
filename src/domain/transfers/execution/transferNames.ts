import { dollarsToPennies } from '@/core/format/currency';
import { getTransferTypeAndThrowError } from '../accounts/getTransferType';
import { isRepeated } from './isRepeated';
import type { Transfer } from './Transfer';

/** The same transfer has the same name each time it is tried. */
export const nameOf = ({ fromAccount, toAccount, amount, recurringTransfer }: Transfer): string =>
  JSON.stringify([
    fromAccount.id,
    toAccount.id,
    dollarsToPennies(amount),
    isRepeated(recurringTransfer) && recurringTransfer.frequency,
  ]);

/** The same for transfers that look alike in a pocket's activity, which has no ids of accounts. */
export function likenessOf(transfer: Transfer): string {
  const { fromAccount, toAccount, amount, recurringTransfer } = transfer;
  if (isRepeated(recurringTransfer)) return nameOf(transfer);
  const pocket = fromAccount.isPocketAccount ? fromAccount : toAccount;
  const transferType = getTransferTypeAndThrowError(transfer);
  return JSON.stringify([transferType, pocket.id, dollarsToPennies(amount)]);
}
