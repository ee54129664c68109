import { format, parseISO } from 'date-fns';
import type { CreditCardPayment, CreditCardTransaction } from '@/domain/creditCard/endpoints';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import { TRN_CODE } from '../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS, plan } from '../banking/calendar.ts';
import { book } from '../banking/ledger/ledger.ts';
import { pocketOf, requireAmount, requireFunds } from '../banking/pockets/pockets.ts';
import { devicesOf, requireDevice } from '../financialDevices/deviceLists.ts';

type Payment = CreditCardTransaction & { cents: number; isMade: boolean };

const bookOf = perCustomer(() => ({ payments: [] as Payment[], count: 0 }));

const DAYS_UNTIL_POSTED = 2;

/** The latest first. */
export const paymentsOf = (customer: Customer): CreditCardTransaction[] =>
  bookOf(customer).payments.map(({ cents: _cents, isMade: _isMade, ...shown }) => shown);

/** All that has lowered what is owed. A scheduled payment changes nothing before its day. */
export const paidCentsOf = (customer: Customer, ...types: Payment['type'][]): number =>
  bookOf(customer)
    .payments.filter(({ isMade, type }) => isMade && (types.length === 0 || types.includes(type)))
    .reduce((sum, { cents }) => sum + cents, 0);

/** A payment that has yet to be made, with the day and the account that a customer looks for. */
function record(
  customer: Customer,
  {
    amount,
    date,
    financial_device_id,
  }: Pick<CreditCardPayment, 'amount' | 'date' | 'financial_device_id'>,
  title = 'Payment',
): Payment {
  const state = bookOf(customer);
  state.count += 1;
  const day = date ?? new Date(customer.clock.now()).toISOString();
  const payment: Payment = {
    transaction_id: `card-payment-${state.count}`,
    type: 'PAYMENT',
    status: 'PENDING',
    entry_type: 'CREDIT',
    amount,
    transaction_date: day,
    client_display: {
      title,
      details: [
        { title: 'Date', value: format(parseISO(day), 'MMMM d, yyyy') },
        { title: 'Paid from', value: nameOf(requireDevice(customer, financial_device_id)) },
      ],
    },
    is_cancelable: date !== undefined,
    cents: requireAmount(amount),
    isMade: false,
  };
  state.payments.unshift(payment);
  return payment;
}

const isThere = (customer: Customer, sourceId: string) =>
  devicesOf(customer).some(({ financial_device_id }) => financial_device_id === sourceId);

const nameOf = ({
  device_subtype,
  account_name = '',
  institution_name,
  account_number_last4,
}: FinancialDevice) =>
  device_subtype === 'POCKET'
    ? account_name
    : `${institution_name} account ending in ${account_number_last4}`;

/** On its day a scheduled payment takes no more than is owed then: another may have been made meanwhile. */
export function payCard(customer: Customer, order: CreditCardPayment, readOwed: () => number) {
  const { amount, date, payment_type, financial_device_id: sourceId } = order;
  requireAmount(amount);
  requireDevice(customer, sourceId);
  if ((payment_type === 'SCHEDULED') !== (date !== undefined)) throw typeError(400, 'INVALID_DATE');
  if (!date) {
    takeFromPocket(customer, sourceId, amount);
    receive(customer, record(customer, order));
    return;
  }
  const payment = record(customer, order, 'Scheduled payment');
  plan(customer, new Date(`${date}T09:00:00`).getTime(), () => {
    const isCanceled = !bookOf(customer).payments.includes(payment);
    if (isCanceled) return;
    payment.client_display.title = 'Payment';
    const owed = readOwed();
    if (owed <= 0) return fail(payment, 'Not made, because nothing was owed');
    payment.amount = Math.min(payment.amount, owed);
    payment.cents = requireAmount(payment.amount);
    make(customer, payment, sourceId);
  });
}

/** What autopay pays on the day when a bill is due. */
export function payByItself(customer: Customer, sourceId: string, amount: number) {
  if (!isThere(customer, sourceId)) return;
  const order = { amount, financial_device_id: sourceId };
  make(customer, record(customer, order, 'Autopay'), sourceId);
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

function fail(payment: Payment, description: string) {
  payment.is_cancelable = false;
  payment.status = 'FAILED';
  payment.client_display.description = description;
}

/** Nobody is there to tell when the pocket can't spare it. */
function make(customer: Customer, payment: Payment, sourceId: string) {
  payment.is_cancelable = false;
  if (!isThere(customer, sourceId)) return fail(payment, 'This account isn’t linked anymore');
  try {
    takeFromPocket(customer, sourceId, payment.amount);
  } catch {
    return fail(payment, 'Not enough money in your account');
  }
  receive(customer, payment);
}

function receive(customer: Customer, payment: Payment) {
  payment.isMade = true;
  plan(customer, customer.clock.now() + DAYS_UNTIL_POSTED * DAY_IN_MS, () => {
    payment.status = 'POSTED';
  });
}

/** What other banks hold is their business. */
function takeFromPocket(customer: Customer, sourceId: string, amount: number) {
  const pocket = pocketOf(customer, sourceId);
  if (!pocket) return;
  const cents = requireFunds(pocket, amount);
  book(customer, pocket, {
    description: 'Credit card payment',
    category: 'Credit Card Payment',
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
