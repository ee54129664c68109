import { currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { sumDollars, toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { formatDeviceName, isPocketDevice } from '@/domain/financialDevices/devices';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { formatCreditCardDueDate } from '../dueDate';
import { getScheduledAmount } from './earlierPayments';
import type { PaySheetContextValue } from './PaySheetContext';
import { isPaidNow } from './paymentDays';
import './strings';

type Payment = Pick<
  PaySheetContextValue,
  | 'amountToPay'
  | 'isPayable'
  | 'paymentSource'
  | 'paymentDate'
  | 'thresholds'
  | 'balance'
  | 'earlier'
  | 'dueDate'
  | 'isPastDue'
>;

/** What could still cost the customer something although they pay, told before they do. */
export const getPaymentHints = (payment: Payment): string[] =>
  payment.isPayable
    ? [
        hintOfCutoff(payment),
        hintOfDueDate(payment),
        hintOfEarlier(payment),
        hintOfBalance(payment),
      ].filter((hint) => hint !== undefined)
    : [templateTs1('creditCardPayOwedChanged')];

function hintOfCutoff({ paymentDate }: Payment) {
  const today = toDateFormat(currentDate(), 'ln_year_ln_month_ln_day');
  return isPaidNow(paymentDate) && paymentDate > today
    ? templateTs1('creditCardPayAfterCutoff')
    : undefined;
}

/** Whoever is past due already knows that they are late. */
function hintOfDueDate({ amountToPay, paymentDate, thresholds, dueDate, isPastDue }: Payment) {
  const date = formatCreditCardDueDate(dueDate);
  const { minimumPaymentDue = 0, currentBalance = minimumPaymentDue } = thresholds;
  // Whoever pays all that they owe has nothing left to pay.
  const minimum = Math.min(minimumPaymentDue, currentBalance);
  if (!dueDate || !date || !amountToPay || minimum <= 0 || isPastDue) return undefined;
  if (paymentDate > dueDate.slice(0, paymentDate.length)) {
    return templateTs1('creditCardPayAfterDueDate', { date });
  }
  return amountToPay.value < minimum
    ? templateTs1('creditCardPayLessThanMinimum', { date, minimum: toCurrencyFormat(minimum) })
    : undefined;
}

function hintOfEarlier({ amountToPay, earlier, balance = 0 }: Payment) {
  const scheduled = getScheduledAmount(earlier);
  const all = sumDollars(earlier.map(({ amount }) => amount));
  if (!amountToPay || all === 0) return undefined;
  const isTooMuch = (paid: number) => sumDollars([amountToPay.value, paid]) > balance;
  if (scheduled > 0 && isTooMuch(scheduled)) {
    return templateTs1('creditCardPayMoreThanOwed', {
      balance: toCurrencyFormat(balance),
      scheduled: toCurrencyFormat(scheduled),
    });
  }
  // Whoever pays ahead knows that they do.
  return isTooMuch(all) && !isTooMuch(0)
    ? templateTs1('creditCardPayMaybeMoreThanOwed', {
        balance: toCurrencyFormat(balance),
        earlier: toCurrencyFormat(all),
      })
    : undefined;
}

function hintOfBalance({ amountToPay, paymentSource }: Payment) {
  if (!paymentSource || !amountToPay) return undefined;
  const held = balanceOf(paymentSource);
  if (held === undefined || held >= amountToPay.value) return undefined;
  const name = formatDeviceName(paymentSource);
  return held < 0
    ? templateTs1('creditCardPayOverdrawn', { name })
    : templateTs1('creditCardPayMoreThanHeld', { name, balance: toCurrencyFormat(held) });
}

/** Of other banks' accounts nothing is known. */
const balanceOf = (device: FinancialDevice) =>
  isPocketDevice(device) ? (device.available_balance ?? device.balance) : undefined;
