import { sumDollars, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import { isLoanPaymentProcessing } from '@/domain/payLater/payLaterRules';
import './strings';

/** Tells in a line what was paid and hasn't arrived, so that nobody pays it again. */
export function describePaymentsOnTheirWay(loan?: PayLaterLoanWithSchedule): string | undefined {
  const amounts = (loan?.schedule ?? []).flatMap(({ status, amount }) =>
    status === 'SETTLEMENT_INITIATED' && amount ? [amount] : [],
  );
  const count = amounts.length;
  if (count === 0) {
    return isLoanPaymentProcessing(loan) ? templateTs1('paymentSheetSomeOnItsWay') : undefined;
  }
  const amount = toCurrencyFormat(sumDollars(amounts));
  return count === 1
    ? templateTs1('paymentSheetOnItsWay', { amount })
    : templateTs1('paymentSheetSeveralOnTheirWay', { count, amount });
}
