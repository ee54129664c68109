import { useState } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  createPaymentDesk,
  RepeatedTransferError,
} from '@/domain/transfers/execution/createPaymentDesk';
import {
  explainTransferError,
  type PaymentWords,
} from '@/domain/transfers/execution/explainTransferError';
import type { SendReply, VantuToVantuStatus } from '@/domain/vantuToVantu/endpoints';
import { outcomeOfStatus } from '@/domain/vantuToVantu/paymentOutcome';
import { cancelHeldPayment } from '../stepUp/cancelHeldPayment';
import type { VantuToVantuTransferParams } from './getVantuToVantuTransferParams';
import type { LogError, Payment, SendProgress, SendWork } from './Payment';
import { awaitOutcome, readStatus, refreshAfterPayment } from './paymentStatus';
import { nameOf, toPayment } from './toPayment';
import { type SendEnding, useSendEndings } from './useSendEndings';
import './strings';

/** After these the money is certainly where it was. */
const NOT_MADE: SendEnding[] = ['failed', 'canceled', 'too many attempts'];
/** After these it may still go, or have gone. */
const UNSETTLED: SendEnding[] = ['not canceled', 'unknown'];

/** Takes a payment from the press of the button to the word of the back end. */
export function useSendMoney(recipientName: string, logError: LogError) {
  const store = useAppStore();
  const { dispatch } = store;
  const [desk] = useState(() => createPaymentDesk(store));
  const [progress, setProgress] = useState<SendProgress>({ stage: 'Initial' });
  const tell = useSendEndings(recipientName);
  const process = (work: SendWork) => setProgress({ stage: 'Processing', work });

  function end(payment: Pick<Payment, 'userId' | 'transfer'>, ending: SendEnding) {
    // Whoever has signed in meanwhile has nothing to do with it.
    if (selectUserId(store.getState()) !== payment.userId) return;
    const isNotMade = NOT_MADE.includes(ending);
    const isUnsettled = UNSETTLED.includes(ending);
    setProgress({ stage: isNotMade || isUnsettled ? 'Initial' : 'Completed' });
    refreshAfterPayment(dispatch, payment.transfer.senderPocketId);
    tell(payment, ending);
    if (!isUnsettled) void desk.settle(nameOf(payment.transfer), { isMade: !isNotMade });
  }

  async function follow(payment: Payment, status?: VantuToVantuStatus) {
    process('sending');
    end(payment, await awaitOutcome(() => readStatus(dispatch, payment), status));
  }

  /** Gives nothing where only the accounts tell that the money has left. */
  async function sendOnce(transfer: VantuToVantuTransferParams): Promise<SendReply | undefined> {
    const payment = toPayment(dispatch, transfer);
    const { reply, isRepeat } = await desk.pay(payment, () => process('checking'));
    if (!isRepeat) return reply;
    await desk.settle(payment.name, { isMade: true });
    throw new RepeatedTransferError(true);
  }

  function accept(transfer: VantuToVantuTransferParams, reply: SendReply) {
    const { vantu_to_vantu_id: vantuToVantuId, status, verification } = reply;
    const payment = { userId: transfer.senderUserId, vantuToVantuId, transfer };
    if (outcomeOfStatus(status) !== 'held' || !verification) return follow(payment, status);
    const { verification_id: verificationId, verification_type } = verification;
    setProgress({
      stage: 'StepUp',
      held: { ...payment, verificationId, stepUpVerificationType: verification_type },
    });
  }

  function refuse(transfer: VantuToVantuTransferParams, error: unknown) {
    logError('Unable to complete Vantu to Vantu Transfer command', error, {
      source_user_id: transfer.senderUserId,
      transfer_type: transfer.transferType,
    });
    setProgress({ stage: 'Initial' });
    refreshAfterPayment(dispatch, transfer.senderPocketId);
    dispatch(showErrorModal(explainTransferError(error, WORDS)));
  }

  return {
    progress,
    async send(transfer: VantuToVantuTransferParams) {
      process('sending');
      try {
        const reply = await sendOnce(transfer);
        if (reply) await accept(transfer, reply);
        else end({ userId: transfer.senderUserId, transfer }, 'sent');
      } catch (error) {
        refuse(transfer, error);
      }
    },
    follow,
    end,
    /** @param ending How it ends where it is canceled, or was already. */
    async cancel(payment: Payment, ending: SendEnding = 'canceled') {
      process('canceling');
      // A text message may have been answered meanwhile.
      const status = await readStatus(dispatch, payment);
      if (status && outcomeOfStatus(status) === 'failed') return end(payment, ending);
      if (status && outcomeOfStatus(status) !== 'held') return follow(payment, status);
      if (await cancelHeldPayment(dispatch, payment)) return end(payment, ending);
      // Its reply may be lost, or it may have come too late.
      const after = await readStatus(dispatch, payment);
      if (!after) return end(payment, 'unknown');
      const outcome = outcomeOfStatus(after);
      if (outcome === 'held') return end(payment, 'not canceled');
      return outcome === 'failed' ? end(payment, ending) : follow(payment, after);
    },
  };
}

export type SendMoney = ReturnType<typeof useSendMoney>;

const WORDS: PaymentWords = {
  name: 'paymentName',
  refusals: {
    LIMIT_EXCEEDED: 'sendLimitRefusedText',
    INSUFFICIENT_FUNDS: 'transferRuleExceedsFundsErrorText',
    RECIPIENT_NOT_FOUND: 'sendRecipientRefusedText',
    INVALID_PHONE_NUMBER: 'sendRecipientRefusedText',
    RECIPIENT_IS_SENDER: 'sendToSelfText',
  },
};
