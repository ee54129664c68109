import { addMonths, endOfMonth, format, formatISO, startOfMonth } from 'date-fns';
import type {
  CreditCardStatement,
  CreditCardStatementDocument,
  CreditCardTransaction,
} from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { dayOf, transactionsOf } from './cardTransactions.ts';
import { textPdf } from './textPdf.ts';

const STATEMENTS_KEPT = 14;

const toDay = (date: Date) => formatISO(date, { representation: 'date' });

/** One for each whole month, the latest first. */
export function statementsOf({ clock }: Customer): CreditCardStatement[] {
  const thisMonth = startOfMonth(clock.now());
  return Array.from({ length: STATEMENTS_KEPT }, (_, index) => {
    const start = toDay(addMonths(thisMonth, -index - 1));
    return { statement_id: `card-statement-${start}`, statement_start_date: start };
  });
}

export function documentOf(customer: Customer, id?: string): CreditCardStatementDocument {
  const statement = statementsOf(customer).find(({ statement_id }) => statement_id === id);
  if (!statement) throw notFound('STATEMENT_NOT_FOUND');
  const start = statement.statement_start_date;
  const month = new Date(`${start}T12:00`);
  const entries = transactionsOf(customer).filter(
    (entry) =>
      entry.status === 'POSTED' &&
      dayOf(entry) >= start &&
      dayOf(entry) <= toDay(endOfMonth(month)),
  );
  return {
    document: textPdf([
      { text: `Credit card statement, ${format(month, 'MMMM yyyy')}`, isBold: true },
      { text: '' },
      { text: 'Card ending in 8812' },
      { text: 'Purchases', value: sumOf(entries, 'DEBIT') },
      { text: 'Payments and credits', value: sumOf(entries, 'CREDIT') },
      { text: '' },
      ...entries.map((entry) => ({
        text: `${dayOf(entry)}  ${entry.client_display.title}`,
        value: `${entry.entry_type === 'CREDIT' ? '+' : ''}$${Math.abs(entry.amount).toFixed(2)}`,
      })),
    ]),
  };
}

const sumOf = (entries: CreditCardTransaction[], type: CreditCardTransaction['entry_type']) => {
  const amounts = entries.filter(({ entry_type }) => entry_type === type);
  return `$${amounts.reduce((sum, { amount }) => sum + Math.abs(amount), 0).toFixed(2)}`;
};
