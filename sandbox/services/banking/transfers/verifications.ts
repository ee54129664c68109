import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { bankingCommand } from '../bankingCommand.ts';

type Waiting = { cancel: () => void };

/** Payments that wait until the customer has proven who they are, by their ids. */
const waitingOf = perCustomer(() => new Map<string, Waiting>());

export const awaitVerification = (customer: Customer, paymentId: string, payment: Waiting) =>
  waitingOf(customer).set(paymentId, payment);

export const stopAwaitingVerification = (customer: Customer, paymentId: string) =>
  waitingOf(customer).delete(paymentId);

export function cancelPayment(customer: Customer, paymentId: string) {
  const payment = waitingOf(customer).get(paymentId);
  if (!payment) throw notFound('PAYMENT_NOT_FOUND');
  waitingOf(customer).delete(paymentId);
  payment.cancel();
}

export const verificationCommands = [
  bankingCommand('VANTU_TO_VANTU_CANCEL_CUSTOMER_VERIFICATION', ({ customer, body }) =>
    cancelPayment(customer, body.vantu_to_vantu_id),
  ),
  bankingCommand('DEBIT_OCT_CANCEL_CUSTOMER_VERIFICATION', ({ customer, body }) =>
    cancelPayment(customer, body.debit_oct_out_id),
  ),
];
