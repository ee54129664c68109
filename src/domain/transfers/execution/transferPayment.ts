import { readMember } from '@/core/api/apiErrorPredicates';
import { dollarsToPennies } from '@/core/format/currency';
import type { AppDispatch } from '@/core/store/createStore';
import { isCreditBuilderV2Pocket, isPosLoanPocket } from '../accounts/accountKinds';
import { getTransferTypeAndThrowError, isInstantTransfer } from '../accounts/transferTypes';
import { isRepeated } from '../recurringTransfers';
import { getAccountName } from '../texts/accountTexts';
import type { Payment } from './createPaymentDesk';
import type { Trail } from './paymentKinds';
import { sendTransfer } from './sendTransfer';
import { type Transfer, transferNameOf } from './Transfer';

/** A transfer between the customer's accounts, as the payment desk takes it. */
export function toPayment(dispatch: AppDispatch, transfer: Transfer): Payment {
  const { amount, toAccount, idempotencyKey: screenKey, mobilePayPaymentData } = transfer;
  const type = getTransferTypeAndThrowError(transfer);
  const hasKey = screenKey !== undefined && isInstantTransfer(type);
  return {
    name: transferNameOf(transfer),
    amount,
    payee: getAccountName(toAccount),
    payeeId: toAccount.id,
    trail: trailOf(transfer),
    hasNoKey: !hasKey,
    screenKey,
    // Each payment of a wallet is a request of its own.
    variant: mobilePayPaymentData?.token ?? transfer.variant,
    check: transfer.check,
    send: (key) =>
      sendTransfer(dispatch, type, { ...transfer, idempotencyKey: hasKey ? key : undefined }),
    isHeld: isAwaitingBank,
  };
}

/** The card's bank has something to ask the customer. */
export const isAwaitingBank = (reply: unknown) =>
  readMember(reply, 'funding_response') === 'pending';

export function trailOf(transfer: Transfer): Trail {
  const { fromAccount, toAccount, amount, recurringTransfer } = transfer;
  const type = getTransferTypeAndThrowError(transfer);
  const cents = dollarsToPennies(amount);
  // Cards are paid and charged at once.
  if (isRepeated(recurringTransfer) && !isInstantTransfer(type)) {
    const { frequency, startDate } = recurringTransfer;
    return {
      type: 'recurring-transfer',
      cents,
      sourceId: fromAccount.id,
      destinationId: toAccount.id,
      frequency,
      startsAt: startDate.getTime(),
    };
  }
  const isMoneyOut = fromAccount.isPocketAccount;
  if (!isMoneyOut && isPosLoanPocket(toAccount)) {
    const isByCard = fromAccount.isDebitCard;
    return { type: 'own-loan-payment', cents, pocketId: toAccount.id, isByCard };
  }
  if (!isMoneyOut && isCreditBuilderV2Pocket(toAccount)) {
    return { type: 'credit-builder-payment', cents, pocketId: toAccount.id };
  }
  return { type, cents, pocketId: isMoneyOut ? fromAccount.id : toAccount.id, isMoneyOut };
}
