import { randomUUID } from 'node:crypto';
import type { Biller, BillerDetails } from '@/domain/billPay/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { NewRecords } from '../../../framework/NewRecords.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { get, type Route } from '../../../framework/route.ts';
import { type Entry, entriesOf } from '../ledger/ledger.ts';
import { toRow } from '../ledger/toRow.ts';

type KnownBiller = Omit<Biller, 'last_payment' | 'scheduled_payments'>;

const DELIVERY_DAYS = { ELECTRONIC: 2, CHECK: 5 };

/** Those whom the payments of the past went to. */
const FIRST_BILLERS: KnownBiller[] = [
  {
    biller_id: 'springdale-water',
    name: 'Springdale Water',
    account_number: '200418834',
    phone_number: '+14795550161',
    payment_method: 'ELECTRONIC',
    delivery_days: DELIVERY_DAYS.ELECTRONIC,
  },
  {
    biller_id: 'ozark-waste',
    name: 'Ozark Waste Services',
    account_number: 'OW-55127',
    address: {
      address1: '40 Quarry Road',
      address2: '',
      city: 'Rogers',
      state: 'AR',
      postal_code: '72756',
      country_code: 'USA',
    },
    payment_method: 'CHECK',
    delivery_days: DELIVERY_DAYS.CHECK,
  },
];

/** A new one takes a moment to get on the list. */
const newBillersOf = perCustomer(({ clock }) => new NewRecords<KnownBiller>(clock, 2));

const billersOf = perCustomer(({ situation }) =>
  situation === 'everything' ? structuredClone(FIRST_BILLERS) : [],
);

export function requireBiller(customer: Customer, billerId: string): KnownBiller {
  const biller = billersOf(customer).find(({ biller_id }) => biller_id === billerId);
  if (!biller) throw notFound('BILLER_NOT_FOUND');
  return biller;
}

/** What is typed decides whether the bank finds a biller by phone. */
const UNKNOWN_NUMBER = /0190$/;

function readDetails({ name, account_number, phone_number, address }: BillerDetails) {
  const details = { name: name?.trim(), account_number: account_number?.trim() };
  if (!details.name || !details.account_number || !(phone_number || address)) {
    throw typeError(400, 'BILLER_INCOMPLETE');
  }
  if (phone_number && UNKNOWN_NUMBER.test(phone_number)) throw typeError(422, 'BILLER_NOT_FOUND');
  const payment_method = phone_number ? ('ELECTRONIC' as const) : ('CHECK' as const);
  const delivery_days = DELIVERY_DAYS[payment_method];
  return { ...details, phone_number, address, payment_method, delivery_days };
}

/** The one there is, where the customer has added the same account before. */
export function addBiller(customer: Customer, added: BillerDetails): KnownBiller {
  const details = readDetails(added);
  const billers = billersOf(customer);
  const same = billers.find(
    ({ name, account_number }) =>
      name === details.name && account_number === details.account_number,
  );
  if (same) return same;
  const biller = { biller_id: randomUUID(), ...details };
  billers.unshift(biller);
  newBillersOf(customer).add(biller);
  return biller;
}

export const updateBiller = (customer: Customer, billerId: string, changed: BillerDetails) =>
  void Object.assign(requireBiller(customer, billerId), readDetails(changed));

export function removeBiller(customer: Customer, billerId: string) {
  const billers = billersOf(customer);
  const index = billers.findIndex(({ biller_id }) => biller_id === billerId);
  if (index >= 0) billers.splice(index, 1);
}

const paymentDateOf = ({ date }: Entry) => Date.parse(date);

function toReply(customer: Customer, biller: KnownBiller): Biller {
  const payments = entriesOf(customer)
    .filter(({ bill_pay_details }) => bill_pay_details?.biller_id === biller.biller_id)
    .sort((one, other) => paymentDateOf(one) - paymentDateOf(other));
  const last = payments.findLast(
    ({ bill_pay_status = '' }) => !['Scheduled', 'Canceled'].includes(bill_pay_status),
  );
  const scheduled = payments.filter(({ bill_pay_status }) => bill_pay_status === 'Scheduled');
  return {
    ...biller,
    last_payment: last && toRow(last),
    scheduled_payments: scheduled.map(toRow),
  };
}

export const billerRoutes: Route[] = [
  get<Biller[]>('/billers', ({ customer }) =>
    newBillersOf(customer)
      .leaveOut(billersOf(customer))
      .map((biller) => toReply(customer, biller)),
  ),
];
