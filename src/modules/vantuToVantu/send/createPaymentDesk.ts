import { dollarsToPennies } from '@/core/format/currency';
import type { AppDispatch, AppStore } from '@/core/store/createStore';
import { readDoubts, settleDoubt } from '@/domain/transfers/execution/doubts';
import { idempotencyKeys } from '@/domain/transfers/execution/idempotencyKeys';
import { EarlierTryError, makeOnce } from '@/domain/transfers/execution/makeOnce';
import { openVisit, RepeatedTransferError } from '@/domain/transfers/execution/openVisit';
import type { SendReply } from '@/domain/vantuToVantu/endpoints';
import { sendApi } from '@/domain/vantuToVantu/sendApi';
import { createUuid } from '@/platform/createUuid';
import type { VantuToVantuTransferParams as Transfer } from './getVantuToVantuTransferParams';
import { readStatus } from './paymentStatus';

/** Makes the payments of one visit to a screen, each of them once however often it is tried. */
export function createPaymentDesk(store: Pick<AppStore, 'dispatch' | 'getState'>) {
  const keys = idempotencyKeys();
  const visit = openVisit(store);
  const firstKey = createUuid();

  /** Once a payment is known to be over, the same again is a new one. */
  async function settle(transfer: Transfer, ending: { isMade: boolean }) {
    keys.forget(nameOf(transfer));
    await settleDoubt(transfer.senderUserId, nameOf(transfer), ending);
  }

  async function pay(transfer: Transfer, isOwnRetry: boolean, onReplyLost: () => void) {
    const name = nameOf(transfer);
    const isRepeat = name in (await readDoubts(transfer.senderUserId));
    const payment = {
      userId: transfer.senderUserId,
      name,
      amount: transfer.amount,
      payee: [transfer.recipientFirstName, transfer.recipientLastName].filter(Boolean).join(' '),
      trail: {
        type: 'pocket-to-person' as const,
        pocketId: transfer.senderPocketId,
        isMoneyOut: true,
        cents: dollarsToPennies(transfer.amount),
      },
      key: keys.keyOf(name, firstKey),
      send: (key: string) => sendPayment(store.dispatch, transfer, key),
      onReplyLost,
    };
    const reply = await makeOnce(store, payment, isOwnRetry);
    // The accounts show that it has left.
    if (!reply) throw new RepeatedTransferError(true);
    if (!isRepeat) return reply;
    // The reply is that to the first try, and the payment may have been taken back since.
    const sent = { userId: transfer.senderUserId, vantuToVantuId: reply.vantu_to_vantu_id };
    return { ...reply, status: (await readStatus(store.dispatch, sent)) ?? reply.status };
  }

  return {
    /** The payment stays in doubt until it is settled: the same again only leads back to it. */
    send: (transfer: Transfer, onReplyLost: () => void): Promise<SendReply> =>
      visit
        .alone(nameOf(transfer), undefined, (isOwnRetry) => pay(transfer, isOwnRetry, onReplyLost))
        .catch(async (error) => {
          const isMade = error instanceof RepeatedTransferError && error.isMade;
          if (isMade || error instanceof EarlierTryError) await settle(transfer, { isMade });
          throw error;
        }),
    settle,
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
