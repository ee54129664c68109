import { format, subDays } from 'date-fns';
import type {
  CreditCardStatement,
  CreditCardStatementDocument,
  CreditCardTransaction,
} from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { dayOf } from '../../framework/bankTime.ts';
import { statementPeriodsOf } from './bills.ts';
import { bookedOn, transactionsOf } from './cardTransactions.ts';
import { textPdf } from './textPdf.ts';

const idOf = (start: Date) => `card-statement-${dayOf(start)}`;

/** One for each bill, the latest first. */
export const statementsOf = (customer: Customer): CreditCardStatement[] =>
  statementPeriodsOf(customer).map(({ start }) => ({
    statement_id: idOf(start),
    statement_start_date: dayOf(start),
  }));

export function documentOf(customer: Customer, id?: string): CreditCardStatementDocument {
  const period = statementPeriodsOf(customer).find(({ start }) => idOf(start) === id);
  if (!period) throw notFound('STATEMENT_NOT_FOUND');
  const { start, end } = period;
  const [first, last] = [start, subDays(end, 1)];
  const entries = transactionsOf(customer).filter(
    (entry) =>
      entry.status === 'POSTED' &&
      bookedOn(entry) >= dayOf(first) &&
      bookedOn(entry) <= dayOf(last),
  );
  return {
    document: textPdf([
      { text: `Credit card statement, ${format(start, 'MMMM yyyy')}`, isBold: true },
      { text: `${format(first, 'MMMM d, yyyy')} to ${format(last, 'MMMM d, yyyy')}` },
      { text: '' },
      { text: 'Card ending in 8812' },
      { text: 'Purchases', value: sumOf(entries, 'DEBIT') },
      { text: 'Payments and credits', value: sumOf(entries, 'CREDIT') },
      { text: '' },
      ...entries.map((entry) => ({
        text: `${bookedOn(entry)}  ${entry.client_display.title}`,
        value: `${entry.entry_type === 'CREDIT' ? '+' : ''}$${Math.abs(entry.amount).toFixed(2)}`,
      })),
    ]),
  };
}

const sumOf = (entries: CreditCardTransaction[], type: CreditCardTransaction['entry_type']) => {
  const amounts = entries.filter(({ entry_type }) => entry_type === type);
  return `$${amounts.reduce((sum, { amount }) => sum + Math.abs(amount), 0).toFixed(2)}`;
};
