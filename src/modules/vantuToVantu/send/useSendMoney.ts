import { useState } from 'react';
import { showErrorModal } from '@/core/app/appSlice';
import { useAppStore } from '@/core/store/hooks';
import type { VantuToVantuStatus } from '@/domain/banking/commands/VantuToVantuStatus';
import type { SendReply } from '@/domain/banking/commands/vantuToVantuSendTypes';
import { awaitOutcome } from '../status/awaitOutcome';
import { outcomeOfStatus } from '../status/outcomeOfStatus';
import { readStatus } from '../status/readStatus';
import { cancelHeldPayment } from '../stepUp/cancelHeldPayment';
import { createPaymentDesk } from './createPaymentDesk';
import { explainSendError } from './explainSendError';
import type { VantuToVantuTransferParams } from './getVantuToVantuTransferParams';
import type { LogError } from './LogError';
import type { Payment } from './Payment';
import { refreshAfterPayment } from './refreshAfterPayment';
import type { SendProgress, SendWork } from './SendProgress';
import { type SendEnding, useSendEndings } from './useSendEndings';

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

  function end(payment: Payment, ending: SendEnding) {
    const isNotMade = NOT_MADE.includes(ending);
    const isUnsettled = UNSETTLED.includes(ending);
    if (isNotMade) desk.forget(payment.transfer);
    if (isUnsettled) desk.leaveUnsettled(payment.transfer);
    setProgress({ stage: isNotMade || isUnsettled ? 'Initial' : 'Completed' });
    refreshAfterPayment(dispatch, payment.transfer.senderPocketId);
    tell(payment, ending);
  }

  async function follow(payment: Payment, status?: VantuToVantuStatus) {
    process('sending');
    end(payment, await awaitOutcome(() => readStatus(dispatch, payment), status));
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
    dispatch(showErrorModal(explainSendError(error)));
  }

  return {
    progress,
    send(transfer: VantuToVantuTransferParams) {
      process('sending');
      return desk
        .send(transfer, () => process('checking'))
        .then(
          (reply) => accept(transfer, reply),
          (error) => refuse(transfer, error),
        );
    },
    follow,
    end,
    async cancel(payment: Payment) {
      process('canceling');
      // A text message may have been answered meanwhile.
      const status = await readStatus(dispatch, payment);
      if (status && outcomeOfStatus(status) !== 'held') return follow(payment, status);
      if (await cancelHeldPayment(dispatch, payment)) return end(payment, 'canceled');
      // Its reply may be lost, or it may have come too late.
      const after = await readStatus(dispatch, payment);
      if (!after) return end(payment, 'unknown');
      const outcome = outcomeOfStatus(after);
      if (outcome === 'held') return end(payment, 'not canceled');
      return outcome === 'failed' ? end(payment, 'canceled') : follow(payment, after);
    },
  };
}

export type SendMoney = ReturnType<typeof useSendMoney>;
