import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashAdvanceAccountView } from '@/domain/cashAdvance/useCashAdvanceAccount';
import './strings';

/** Where the customer stands; what they owe comes before all else. */
export function getCashAdvanceText(account: CashAdvanceAccountView): string {
  if (!account.isKnown) return templateTs1('cashAdvanceTuckUnderError');
  if (!account.cashAdvanceAccountId) return templateTs1('cashAdvanceTuckUnderOffer');
  if (account.isCashAdvanceWithdrawnAndNeedsPayment) {
    const amount = safeToCurrencyFormat({ value: account.cashAdvanceUnpaidBalance });
    return templateTs1('cashAdvanceTuckUnderOwed', { amount });
  }
  if (account.isOptedOutOfCashAdvance) return templateTs1('cashAdvanceTuckUnderOptedOut');
  if (!account.canRequestCashAdvance) return templateTs1('cashAdvanceTuckUnderUnavailable');
  const amount = safeToCurrencyFormat({ value: account.cashAdvanceRequestMaxLimit });
  return templateTs1('cashAdvanceTuckUnderAvailable', { amount });
}
