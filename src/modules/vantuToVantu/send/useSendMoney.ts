import { useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { useAppStore } from '@/core/store/hooks';
import type { ErrorModalPayload } from '@/core/store/slices/AppState';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import type { SendReply, VantuToVantuStatus } from '@/domain/vantuToVantu/endpoints';
import { cancelHeldPayment } from '../stepUp/cancelHeldPayment';
import { createPaymentDesk } from './createPaymentDesk';
import type { VantuToVantuTransferParams } from './getVantuToVantuTransferParams';
import type { LogError, Payment, SendProgress, SendWork } from './Payment';
import { awaitOutcome, outcomeOfStatus, readStatus, refreshAfterPayment } from './paymentStatus';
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

  function end(payment: Payment, ending: SendEnding) {
    // Whoever has signed in meanwhile has nothing to do with it.
    if (selectUserId(store.getState()) !== payment.userId) return;
    const isNotMade = NOT_MADE.includes(ending);
    const isUnsettled = UNSETTLED.includes(ending);
    if (!isUnsettled) void desk.settle(payment.transfer, { isMade: !isNotMade });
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

const NOT_MOVED = 'transferNotMadeErrorHeader';

/** Header and text, by the type of the refusal. */
const REFUSALS = new Map<unknown, [string, string]>([
  ['LIMIT_EXCEEDED', [NOT_MOVED, 'sendLimitRefusedText']],
  ['INSUFFICIENT_FUNDS', [NOT_MOVED, 'transferRuleExceedsFundsErrorText']],
  ['RECIPIENT_NOT_FOUND', [NOT_MOVED, 'sendRecipientRefusedText']],
  ['INVALID_PHONE_NUMBER', [NOT_MOVED, 'sendRecipientRefusedText']],
  ['RECIPIENT_IS_SENDER', [NOT_MOVED, 'sendToSelfText']],
]);

/** What the error modal says of a payment that wasn't taken, and always whether money moved. */
function explainSendError(error: unknown): ErrorModalPayload {
  const refusal = REFUSALS.get(readMember(error, 'data', 'type'));
  if (!refusal) return explainTransferError(error);
  const [header, text] = refusal;
  return { headerText: templateTs1(header), subheaderText: templateTs1(text), product: 'Cash' };
}
