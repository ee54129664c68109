import { randomUUID } from 'node:crypto';
import type { Biller, NewBiller } from '@/domain/billPay/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { type Entry, entriesOf } from '../ledger/ledger.ts';
import { toRow } from '../ledger/transactions.ts';

type KnownBiller = Omit<Biller, 'last_payment' | 'next_payment' | 'account_number_last_four'> & {
  accountNumber: string;
};

const DELIVERY_DAYS = { ELECTRONIC: 2, CHECK: 5 };

/** Those whom the payments of the past went to. */
const FIRST_BILLERS: KnownBiller[] = [
  {
    biller_id: 'springdale-water',
    name: 'Springdale Water',
    accountNumber: '200418834',
    payment_method: 'ELECTRONIC',
    delivery_days: DELIVERY_DAYS.ELECTRONIC,
  },
  {
    biller_id: 'ozark-waste',
    name: 'Ozark Waste Services',
    accountNumber: 'OW-55127',
    payment_method: 'CHECK',
    delivery_days: DELIVERY_DAYS.CHECK,
  },
];

const billersOf = perCustomer(({ situation }) =>
  situation === 'everything' ? [...FIRST_BILLERS] : [],
);

export function requireBiller(customer: Customer, billerId: string): KnownBiller {
  const biller = billersOf(customer).find(({ biller_id }) => biller_id === billerId);
  if (!biller) throw notFound('BILLER_NOT_FOUND');
  return biller;
}

/** The one there is, where the customer has added the same account before. */
export function addBiller(customer: Customer, added: NewBiller): KnownBiller {
  const name = added.name?.trim();
  const accountNumber = added.account_number?.trim();
  if (!name || !accountNumber) throw typeError(400, 'BILLER_INCOMPLETE');
  if (!added.phone_number && !added.address) throw typeError(400, 'BILLER_INCOMPLETE');
  const billers = billersOf(customer);
  const same = billers.find(
    (biller) => biller.name === name && biller.accountNumber === accountNumber,
  );
  if (same) return same;
  const payment_method = added.phone_number ? 'ELECTRONIC' : 'CHECK';
  const biller: KnownBiller = {
    biller_id: randomUUID(),
    name,
    accountNumber,
    payment_method,
    delivery_days: DELIVERY_DAYS[payment_method],
  };
  billers.unshift(biller);
  return biller;
}

const paymentDateOf = ({ user_transaction_date, date }: Entry) =>
  Date.parse(user_transaction_date ?? date);

function toReply(customer: Customer, { accountNumber, ...biller }: KnownBiller): Biller {
  const payments = entriesOf(customer)
    .filter(({ bill_pay_details }) => bill_pay_details?.biller_id === biller.biller_id)
    .sort((one, other) => paymentDateOf(one) - paymentDateOf(other));
  const last = payments.findLast(
    ({ bill_pay_status = '' }) => !['Scheduled', 'Canceled'].includes(bill_pay_status),
  );
  const next = payments.find(({ bill_pay_status }) => bill_pay_status === 'Scheduled');
  return {
    ...biller,
    account_number_last_four: accountNumber.slice(-4),
    last_payment: last && toRow(last),
    next_payment: next && toRow(next),
  };
}

export const billerRoutes: Route[] = [
  get<Biller[]>('/billers', ({ customer }) =>
    billersOf(customer).map((biller) => toReply(customer, biller)),
  ),
];
