import { dollarsToPennies } from '@/core/format/currency';
import type { AppDispatch } from '@/core/store/createStore';
import type { Payment } from '@/domain/transfers/execution/createPaymentDesk';
import type { SendReply } from '@/domain/vantuToVantu/endpoints';
import { outcomeOfStatus } from '@/domain/vantuToVantu/paymentOutcome';
import { sendApi } from '@/domain/vantuToVantu/sendApi';
import type { VantuToVantuTransferParams as Transfer } from './getVantuToVantuTransferParams';

/** Money for a person, as the payment desk takes it. */
export const toPayment = (dispatch: AppDispatch, transfer: Transfer): Payment<SendReply> => ({
  name: nameOf(transfer),
  amount: transfer.amount,
  payee: [transfer.recipientFirstName, transfer.recipientLastName].filter(Boolean).join(' '),
  trail: {
    type: 'pocket-to-person',
    pocketId: transfer.senderPocketId,
    isMoneyOut: true,
    cents: dollarsToPennies(transfer.amount),
  },
  check: 'as often as asked',
  hasNoKey: true,
  isHeld: (reply) => outcomeOfStatus((reply as SendReply).status) === 'held',
  send: () => send(dispatch, transfer),
});

/** The note is no part of it: rewording one after a lost reply must not pay twice. */
export const nameOf = (transfer: Transfer): string =>
  JSON.stringify([
    transfer.senderPocketId,
    'recipientUsername' in transfer ? transfer.recipientUsername : transfer.recipientPhoneNumber,
    dollarsToPennies(transfer.amount),
  ]);

const { endpoints } = sendApi;
const untracked = { track: false };

function send(dispatch: AppDispatch, transfer: Transfer) {
  const order = {
    user_id: transfer.senderUserId,
    source_pocket_id: transfer.senderPocketId,
    amount: transfer.amount,
    note: transfer.note,
    recipient_first_name: transfer.recipientFirstName,
    recipient_last_name: transfer.recipientLastName,
  };
  if ('recipientUsername' in transfer) {
    const toUser = { ...order, recipient_username: transfer.recipientUsername };
    const command = endpoints.bankingCommandVantuToVantuInternalSend;
    return dispatch(command.initiate(toUser, untracked)).unwrap();
  }
  const toPhone = {
    ...order,
    recipient_phone_number: transfer.recipientPhoneNumber,
    recipient_display_name: transfer.recipientDisplayName,
  };
  const command = endpoints.bankingCommandVantuToVantuExternalSend;
  return dispatch(command.initiate(toPhone, untracked)).unwrap();
}
