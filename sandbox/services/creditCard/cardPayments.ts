import type { CreditCardPayment, CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { book } from '../banking/ledger/ledger.ts';
import { pocketOf, requireAmount, requireFunds } from '../banking/pockets/pockets.ts';
import { requireDevice } from '../financialDevices/deviceLists.ts';

type Payment = CreditCardTransaction & { cents: number; isMade: boolean };

const bookOf = perCustomer(() => ({ payments: [] as Payment[], count: 0 }));

const DAYS_UNTIL_POSTED = 2;

/** The latest first. */
export const paymentsOf = (customer: Customer): CreditCardTransaction[] =>
  bookOf(customer).payments.map(({ cents: _cents, isMade: _isMade, ...shown }) => shown);

/** A scheduled payment changes nothing before its day. */
export const paidCentsOf = (customer: Customer): number =>
  bookOf(customer)
    .payments.filter(({ isMade }) => isMade)
    .reduce((sum, { cents }) => sum + cents, 0);

export function payCard(customer: Customer, order: CreditCardPayment) {
  const { amount, date, financial_device_id: sourceId } = order;
  const cents = requireAmount(amount);
  requireDevice(customer, sourceId);
  if (!date) takeFromPocket(customer, sourceId, amount);

  const state = bookOf(customer);
  state.count += 1;
  const now = customer.clock.now();
  const payment: Payment = {
    transaction_id: `card-payment-${state.count}`,
    type: 'PAYMENT',
    status: 'PENDING',
    entry_type: 'CREDIT',
    amount,
    transaction_date: date ?? new Date(now).toISOString(),
    client_display: { title: date ? 'Scheduled payment' : 'Payment' },
    is_cancelable: date !== undefined,
    cents,
    isMade: date === undefined,
  };
  state.payments.unshift(payment);
  if (date) {
    plan(customer, new Date(`${date}T09:00:00`).getTime(), (at) =>
      makeScheduled(customer, payment, sourceId, at),
    );
  } else postLater(customer, payment, now);
}

/** Takes something off what is owed, without anybody paying. */
export function addStatementCredit(customer: Customer, cents: number, title: string) {
  const state = bookOf(customer);
  state.count += 1;
  state.payments.unshift({
    transaction_id: `statement-credit-${state.count}`,
    type: 'STATEMENT_CREDIT',
    status: 'POSTED',
    entry_type: 'CREDIT',
    amount: toDollars(cents),
    transaction_date: new Date(customer.clock.now()).toISOString(),
    client_display: { title, description: 'Statement credit' },
    cents,
    isMade: true,
  });
}

/** Unless it was canceled, or the pocket can't spare it by then. */
function makeScheduled(customer: Customer, payment: Payment, sourceId: string, at: number) {
  if (!bookOf(customer).payments.includes(payment)) return;
  payment.is_cancelable = false;
  payment.client_display = { title: 'Payment' };
  try {
    takeFromPocket(customer, sourceId, payment.amount);
    payment.isMade = true;
    postLater(customer, payment, at);
  } catch {
    payment.status = 'FAILED';
    payment.client_display.description = 'Not enough money in your account';
  }
}

const postLater = (customer: Customer, payment: Payment, from: number) =>
  plan(customer, from + DAYS_UNTIL_POSTED * DAY_IN_MS, () => {
    payment.status = 'POSTED';
  });

/** What other banks hold is their business. */
function takeFromPocket(customer: Customer, sourceId: string, amount: number) {
  const pocket = pocketOf(customer, sourceId);
  if (!pocket) return;
  const cents = requireFunds(pocket, amount);
  book(customer, pocket, {
    description: 'Credit card payment',
    category: 'Bills',
    trn_code: TRN_CODE.BILL,
    source_type: 'ACH_TRANSFER',
    cents: -cents,
  });
}

export function cancelPayment(customer: Customer, id?: string) {
  const { payments } = bookOf(customer);
  const index = payments.findIndex(
    ({ transaction_id, is_cancelable }) => transaction_id === id && is_cancelable,
  );
  if (index < 0) throw notFound('PAYMENT_NOT_FOUND');
  payments.splice(index, 1);
}
