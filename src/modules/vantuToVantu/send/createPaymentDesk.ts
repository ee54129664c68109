import { dollarsToPennies } from '@/core/format/currency/dollarsToPennies';
import type { AppDispatch } from '@/core/store/createStore';
import { idempotencyKeys } from '@/modules/moneyMovement/execution/idempotencyKeys';
import { askAgain, isReplyLost } from '@/modules/moneyMovement/execution/lostReplies';
import { createUuid } from '@/platform/uuid/createUuid';
import type { SendReply } from './endpoints';
import type { VantuToVantuTransferParams as Transfer } from './getVantuToVantuTransferParams';
import { sendApi } from './sendApi';

const { endpoints } = sendApi;
const untracked = { track: false };

/** The note is no part of it: rewording one after a lost reply must not pay twice. */
const nameOf = (transfer: Transfer): string =>
  JSON.stringify([
    transfer.senderPocketId,
    'recipientUsername' in transfer ? transfer.recipientUsername : transfer.recipientPhoneNumber,
    dollarsToPennies(transfer.amount),
  ]);

function sendUnderKey(dispatch: AppDispatch, transfer: Transfer, key: string) {
  const send = {
    idempotency_key: key,
    user_id: transfer.senderUserId,
    source_pocket_id: transfer.senderPocketId,
    amount: transfer.amount,
    note: transfer.note,
    recipient_first_name: transfer.recipientFirstName,
    recipient_last_name: transfer.recipientLastName,
  };
  if ('recipientUsername' in transfer) {
    const toUser = { ...send, recipient_username: transfer.recipientUsername };
    const command = endpoints.bankingCommandVantuToVantuInternalSend;
    return dispatch(command.initiate(toUser, untracked)).unwrap();
  }
  const toPhone = {
    ...send,
    recipient_phone_number: transfer.recipientPhoneNumber,
    recipient_display_name: transfer.recipientDisplayName,
  };
  const command = endpoints.bankingCommandVantuToVantuExternalSend;
  return dispatch(command.initiate(toPhone, untracked)).unwrap();
}

/** Makes the payments of one visit to a screen, each of them once however often it is tried. */
export function createPaymentDesk(dispatch: AppDispatch) {
  const keys = idempotencyKeys();
  const firstKey = createUuid();
  return {
    async send(transfer: Transfer, onReplyLost: () => void): Promise<SendReply> {
      const key = keys.keyOf(nameOf(transfer), firstKey);
      const send = () => sendUnderKey(dispatch, transfer, key);
      try {
        return await send();
      } catch (error) {
        if (!isReplyLost(error)) throw error;
        onReplyLost();
        return askAgain(send);
      }
    },
    /** Once a payment is known to be over, the same again is a new one. */
    forget: (transfer: Transfer) => keys.forget(nameOf(transfer)),
  };
}
