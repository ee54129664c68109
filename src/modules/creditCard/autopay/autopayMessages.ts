import { isAfter } from 'date-fns/isAfter';
import { currentDate, getStartOfDayInLocale } from '@/core/dates/dateArithmetic';
import { toDateFormatInLocalTimezone } from '@/core/dates/formatDate';
import { isDateNaN, toDateInLocalTimezone } from '@/core/dates/readDate';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { AutopayType } from '@/domain/creditCard/endpoints';
import './strings';

type AutopayMessage = {
  /** Such as "28th"; absent before the first statement. */
  day?: string;
  /** This month's payment was due already. */
  isAfterDueDate: boolean;
  operationType: 'enroll' | 'update' | 'off';
  balanceType: AutopayType;
  /** Dollars. */
  otherAmount?: number;
};

/** What is said of autopay that was saved, or is about to be turned off. */
export function getConfirmationMessages(message: AutopayMessage): { title: string; body: string } {
  const { day, operationType } = message;
  if (operationType === 'off') {
    const when = day
      ? templateTs1('creditCardAutopayByDay', { day })
      : templateTs1('creditCardAutopayByDueDate');
    return {
      title: templateTs1('creditCardAutopayOffTitle'),
      body: templateTs1('creditCardAutopayOffBody', { when }),
    };
  }
  const when = day
    ? templateTs1('creditCardAutopayOnDay', { day })
    : templateTs1('creditCardAutopayOnDueDate');
  const body = templateTs1('creditCardAutopaySavedBody', { what: whatIsPaid(message), when });
  const isLate = operationType === 'enroll' && message.isAfterDueDate;
  return {
    title:
      operationType === 'enroll'
        ? templateTs1('creditCardAutopayEnrollTitle')
        : templateTs1('creditCardAutopayUpdateTitle'),
    body: isLate ? `${body} ${templateTs1('creditCardAutopayFromNextMonth')}` : body,
  };
}

function whatIsPaid({ balanceType, otherAmount = 0 }: AutopayMessage): string {
  if (balanceType === 'CUSTOM') return toCurrencyFormat(otherAmount);
  return balanceType === 'BALANCE'
    ? templateTs1('creditCardAutopayWhatBalance')
    : templateTs1('creditCardAutopayWhatMinimum');
}

/** What the messages say of the latest statement's due date. */
export function readDueDate(dueDate?: string): Pick<AutopayMessage, 'day' | 'isAfterDueDate'> {
  if (!dueDate || isDateNaN(dueDate)) return { isAfterDueDate: false };
  return {
    day: toDateFormatInLocalTimezone(dueDate, 'sn_day_lex'),
    isAfterDueDate: isAfter(getStartOfDayInLocale(currentDate()), toDateInLocalTimezone(dueDate)),
  };
}
