import type { ColorKey } from 'vantu-ui/theme/colors';
import { safeToCurrencyFormat, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CreditCardAccount } from '@/domain/creditCard/endpoints';
import { formatCreditCardDueDate } from '../dueDate';
import './strings';

export type BalanceCardFooter = {
  /** Where the customer stands with their payments. */
  eyebrow: { text: string; color: ColorKey };
  /** At the other end of the line. */
  amountToDisplay?: string;
  buttonText: string;
  buttonDisabled: boolean;
  hideButton?: boolean;
  /** The notice that the law asks for where a debt is collected. */
  miniMiranda?: string;
  showPaymentAssistanceInfo?: boolean;
};

/** From then on the customer is told where there is help. */
const DAYS_UNTIL_ASSISTANCE = 31;

/** What is due, by when, and whether it can be paid from here. */
export function getBalanceCardFooter(account: CreditCardAccount): BalanceCardFooter {
  const { total_balance = 0, past_due, statement, is_autopay_enrolled, user_features } = account;
  const buttonText = templateTs1('makePayment');
  const buttonDisabled = !user_features?.can_make_payment;
  const date = formatCreditCardDueDate(statement?.due_date);
  const nothingDue = plain(templateTs1('creditCardBalanceNoPaymentDue'));

  if (!(total_balance > 0)) {
    return { eyebrow: nothingDue, buttonText, buttonDisabled: true, hideButton: true };
  }
  if (past_due && past_due.past_due_amount > 0) {
    const { past_due_days: days, past_due_amount } = past_due;
    return {
      eyebrow: {
        text: templateTs1(pastDueKey(days), { days, amount: toCurrencyFormat(past_due_amount) }),
        color: 'red',
      },
      buttonText: templateTs1('payNow'),
      buttonDisabled,
      miniMiranda: templateTs1('creditCardBalanceMiniMiranda'),
      showPaymentAssistanceInfo: days !== undefined && days >= DAYS_UNTIL_ASSISTANCE,
    };
  }
  if (!((statement?.minimum_due ?? 0) > 0)) {
    return { eyebrow: nothingDue, buttonText, buttonDisabled };
  }
  if (!is_autopay_enrolled) {
    const eyebrow = plain(templateTs1('creditCardBalancePaymentDueOn', { date: date ?? '-' }));
    return { eyebrow, buttonText, buttonDisabled };
  }
  if (!date) return { eyebrow: nothingDue, buttonText, buttonDisabled: true };
  return {
    eyebrow: plain(templateTs1('creditCardBalanceAutoPayScheduled', { date })),
    amountToDisplay: safeToCurrencyFormat({ value: statement?.statement_balance }),
    buttonText,
    buttonDisabled,
  };
}

function pastDueKey(days?: number) {
  if (days === undefined) return 'creditCardBalancePastDueSomeDays';
  return days === 1 ? 'creditCardBalancePastDueSingular' : 'creditCardBalancePastDue';
}

const plain = (text: string) => ({ text, color: 'contentPrimary' as const });
