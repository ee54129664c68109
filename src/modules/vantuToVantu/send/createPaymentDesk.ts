import { dollarsToPennies } from '@/core/format/currency';
import type { AppDispatch, AppStore } from '@/core/store/createStore';
import { openVisit } from '@/domain/transfers/execution/openVisit';
import {
  EarlierTryError,
  idempotencyKeys,
  sendUnderKey,
} from '@/domain/transfers/execution/sendUnderKey';
import type { SendReply } from '@/domain/vantuToVantu/endpoints';
import { sendApi } from '@/domain/vantuToVantu/sendApi';
import { createUuid } from '@/platform/createUuid';
import type { VantuToVantuTransferParams as Transfer } from './getVantuToVantuTransferParams';
import { readStatus } from './paymentStatus';

/** Makes the payments of one visit to a screen, each of them once however often it is tried. */
export function createPaymentDesk(store: Pick<AppStore, 'dispatch'>) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);
  const firstKey = createUuid();
  let lastKey: string | undefined;
  /** Once a payment is known to be over, the same again is a new one. */
  const forget = (transfer: Transfer) => keys.forget(nameOf(transfer));

  async function pay(transfer: Transfer, onReplyLost: () => void): Promise<SendReply> {
    const name = nameOf(transfer);
    const isRepeat = visit.findUnsettled(name) !== undefined;
    const reply = await sendUnderKey(visit, {
      name,
      key: keys.keyOf(name, firstKey),
      onReplyLost,
      send(key) {
        lastKey = key;
        return sendPayment(store.dispatch, transfer, key);
      },
    });
    if (!isRepeat) return reply;
    // The reply is that to the first try, and the payment may have been taken back since.
    const payment = { userId: transfer.senderUserId, vantuToVantuId: reply.vantu_to_vantu_id };
    return { ...reply, status: (await readStatus(store.dispatch, payment)) ?? reply.status };
  }

  return {
    send: (transfer: Transfer, onReplyLost: () => void) =>
      visit
        .alone(nameOf(transfer), undefined, () => pay(transfer, onReplyLost))
        .catch((error) => {
          if (error instanceof EarlierTryError) forget(transfer);
          throw error;
        }),
    forget,
    /** The payment sent last may still go ahead, so the same again only leads back to it. */
    leaveUnsettled: (transfer: Transfer) =>
      visit.leaveUnsettled(nameOf(transfer), { key: lastKey }),
  };
}

/** The note is no part of it: rewording one after a lost reply must not pay twice. */
const nameOf = (transfer: Transfer): string =>
  JSON.stringify([
    transfer.senderPocketId,
    'recipientUsername' in transfer ? transfer.recipientUsername : transfer.recipientPhoneNumber,
    dollarsToPennies(transfer.amount),
  ]);

const { endpoints } = sendApi;
const untracked = { track: false };

function sendPayment(dispatch: AppDispatch, transfer: Transfer, key: string) {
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
