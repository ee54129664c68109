import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import { isLoanPaymentProcessing } from '@/domain/payLater/payLaterRules';
import './strings';

/** Names what was paid and hasn't arrived, so that nobody pays it again. */
export function describePaymentsOnTheirWay(loan?: PayLaterLoanWithSchedule): string[] {
  const amounts = (loan?.schedule ?? []).flatMap(({ status, amount }) =>
    status === 'SETTLEMENT_INITIATED' && amount ? [amount] : [],
  );
  if (amounts.length === 0 && isLoanPaymentProcessing(loan)) {
    return [templateTs1('paymentSheetSomeOnItsWay')];
  }
  return amounts.map((value) =>
    templateTs1('paymentSheetOnItsWay', { amount: safeToCurrencyFormat({ value }) }),
  );
}
