import { useState } from 'react';
import { showErrorModal } from '@/core/app/appSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { awaitOutcome } from '../status/awaitOutcome';
import { outcomeOfStatus } from '../status/outcomeOfStatus';
import { readStatus } from '../status/readStatus';
import type { VantuToVantuStatus } from '../status/VantuToVantuStatus';
import { cancelHeldPayment } from '../stepUp/cancelHeldPayment';
import { createPaymentDesk } from './createPaymentDesk';
import type { SendReply } from './endpoints';
import { explainSendError } from './explainSendError';
import type { VantuToVantuTransferParams } from './getVantuToVantuTransferParams';
import type { LogError } from './LogError';
import type { Payment } from './Payment';
import { refreshAfterPayment } from './refreshAfterPayment';
import type { SendProgress, SendWork } from './SendProgress';
import { type SendEnding, useSendEndings } from './useSendEndings';

/** After these the money is certainly where it was. */
const NOT_MADE: SendEnding[] = ['failed', 'canceled', 'too many attempts'];

/** Takes a payment from the press of the button to the word of the back end. */
export function useSendMoney(recipientName: string, logError: LogError) {
  const dispatch = useAppDispatch();
  const [desk] = useState(() => createPaymentDesk(dispatch));
  const [progress, setProgress] = useState<SendProgress>({ stage: 'Initial' });
  const tell = useSendEndings(recipientName);
  const process = (work: SendWork) => setProgress({ stage: 'Processing', work });

  function end(payment: Payment, ending: SendEnding) {
    const isNotMade = NOT_MADE.includes(ending);
    if (isNotMade) desk.forget(payment.transfer);
    setProgress({ stage: isNotMade || ending === 'not canceled' ? 'Initial' : 'Completed' });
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
      end(payment, (await cancelHeldPayment(dispatch, payment)) ? 'canceled' : 'not canceled');
    },
  };
}

export type SendMoney = ReturnType<typeof useSendMoney>;
