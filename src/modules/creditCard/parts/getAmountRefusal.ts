import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getPaymentAmountFault, OSN_MAX_PAYMENT_AMOUNT } from '@/domain/creditCard/paymentLimits';
import '@/components/creditCard/strings';

/**
 * Why an amount of the customer's own can't pay the card. `balance` is what they owe, where no more than
 * that can be paid. All in dollars.
 */
export function getAmountRefusal(amount: number, balance?: number): string | undefined {
  switch (getPaymentAmountFault(amount, balance)) {
    case 'above balance':
      return templateTs1('creditCardPayAboveCurrent', { current: toCurrencyFormat(balance ?? 0) });
    case 'above maximum':
      return templateTs1('creditCardPayAboveMaximum', {
        maximum: toCurrencyFormat(OSN_MAX_PAYMENT_AMOUNT),
      });
    default:
      return undefined;
  }
}
