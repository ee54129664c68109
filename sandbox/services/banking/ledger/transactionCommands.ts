import { RECIPIENT_MESSAGE_MAX_LENGTH } from '../../../../src/domain/banking/commands/bankingCommands.ts';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { notFound, typeError } from '../../../framework/ApiError.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { bankingCommand } from '../bankingCommand.ts';
import { findPayment } from '../people/payments.ts';
import { cancelPayment } from '../transfers/verifications.ts';
import { canceledEntriesOf, requireEntry } from './details.ts';
import { type Entry, entriesOf, replaceEntry, withoutHold } from './ledger.ts';

/** What undoes a transfer, by the `trn_id` of its row. */
const undoingsOf = perCustomer(() => new Map<string, () => void>());

export const allowCancel = (customer: Customer, trnId: string, undo: () => void) =>
  undoingsOf(customer).set(trnId, undo);

export function cancelEntry(customer: Customer, entry: Entry) {
  if (!entry.is_cancelable) throw typeError(409, 'NOT_CANCELABLE');
  const undo = undoingsOf(customer).get(entry.trn_id);
  const { vantu_to_vantu_details: payment, debit_oct_out_details: push } = entry;
  if (undo) undo();
  else cancelPayment(customer, payment?.vantu_to_vantu_id ?? push?.debit_oct_out_id ?? '');
  const canceled_date = new Date(customer.clock.now()).toISOString();
  canceledEntriesOf(customer).push({ ...withoutHold(entry), canceled_date });
}

/** The recipient's answer stands in the rows of both sides. */
function addAnswer(customer: Customer, paymentId: string, recipient_message: string) {
  for (const entry of [...entriesOf(customer)]) {
    const payment = entry.vantu_to_vantu_details;
    if (payment?.vantu_to_vantu_id !== paymentId) continue;
    const vantu_to_vantu_details = { ...payment, recipient_message };
    replaceEntry(customer, entry, [{ ...entry, vantu_to_vantu_details }]);
  }
}

export const transactionCommands = [
  bankingCommand('CANCEL_TRANSACTION', ({ customer, body }) =>
    cancelEntry(customer, requireEntry(customer, body.trn_id, body.sequence_number)),
  ),

  bankingCommand('VANTU_TO_VANTU_SEND_RECIPIENT_MESSAGE', ({ state, customer, body }) => {
    const { vantu_to_vantu_id, message } = body;
    const entry = entriesOf(customer).find(
      ({ trn_code, vantu_to_vantu_details }) =>
        trn_code === TRN_CODE.VANTU_TO_VANTU_RECEIVE &&
        vantu_to_vantu_details?.vantu_to_vantu_id === vantu_to_vantu_id,
    );
    const payment = entry?.vantu_to_vantu_details;
    if (!entry || !payment) throw notFound('PAYMENT_NOT_FOUND');
    if (payment.recipient_message) throw typeError(409, 'ALREADY_REPLIED');
    if (!message?.trim() || message.length > RECIPIENT_MESSAGE_MAX_LENGTH) {
      throw typeError(400, 'INVALID_MESSAGE');
    }
    const sender = state.customers.find((each) => findPayment(each, vantu_to_vantu_id));
    for (const each of [customer, sender]) if (each) addAnswer(each, vantu_to_vantu_id, message);
  }),
];
