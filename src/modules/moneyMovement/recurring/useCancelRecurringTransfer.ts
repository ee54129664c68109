/*
 * Sends the cancel command, then polls the customer's list until the transfer's id has left it. A
 * refusal ends as 'failed' without any read, while a lost reply or a 404 still goes on to the
 * polling, because the list has the last word. The isCancelling flag spans both stages, so it
 * stays true until the outcome is known.
 */
import { useState } from 'react';
import { readMember } from '@/core/api/apiErrorPredicates';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { PollingError } from '@/core/polling/PollingError';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingRecurringTransfersQuery } from '@/domain/banking/bankingApi';
import { useBankingCommandCancelRecurringTransferMutation } from '@/domain/banking/commands/transferCommands';
import type { RecurringTransferType } from '@/domain/banking/endpoints';
import { isReplyLost } from '@/domain/transfers/execution/lostReplies';
import {
  RECURRING_TRANSFERS_POLLING_INTERVAL_MS,
  RECURRING_TRANSFERS_POLLING_MAX_ITERATION,
} from '@/domain/transfers/recurringTransfers';

const logger = new EnhancedLogger({
  namespace: 'CancelRecurringTransferMutation',
  teamTag: 'CORE_APP',
});

/** "unconfirmed": it may be canceled, but the list hasn't shown so. */
type CancelOutcome = 'cancelled' | 'unconfirmed' | 'failed';
type Target = { transferId: string; transferType: RecurringTransferType };

/** Cancels a recurring transfer, and believes it only once the list no longer holds it. */
export function useCancelRecurringTransfer() {
  const userId = useAppSelector(selectUserId);
  const [isCancelling, setIsCancelling] = useState(false);
  const [sendCancel] = useBankingCommandCancelRecurringTransferMutation();
  // A read that fails doesn't end the polling, since it says nothing about the transfer; the
  // maximum number of iterations still bounds it.
  const [pollList] = usePromisifiedPolling({
    query: useGetBankingRecurringTransfersQuery,
    pollingInterval: RECURRING_TRANSFERS_POLLING_INTERVAL_MS,
    pollingMaxIteration: RECURRING_TRANSFERS_POLLING_MAX_ITERATION,
    continuePollingIfError: true,
  });

  async function cancel({ transferId, transferType }: Target): Promise<CancelOutcome> {
    const { error } = await sendCancel({ id: transferId, transfer_type: transferType });
    if (error && !mayBeGone(error)) {
      logger.error('Unable to cancel recurring transfer', { error });
      return 'failed';
    }
    // Polling stops when this condition holds. For 'weekly', a list of 'other' and 'weekly' goes
    // on, and one of 'other' alone ends as 'cancelled'. An empty list also counts as gone, because
    // every() is true for it.
    return pollList({ userId }, (list) => list.every(({ id }) => id !== transferId)).then(
      () => 'cancelled',
      giveUp,
    );
  }

  async function executeCancelRecurringTransfer(target: Target): Promise<CancelOutcome> {
    setIsCancelling(true);
    const outcome = await cancel(target);
    setIsCancelling(false);
    return outcome;
  }
  return { isCancelling, executeCancelRecurringTransfer };
}

/** The work may be done all the same: by this command, or by an earlier one. */
const mayBeGone = (error: unknown) => isReplyLost(error) || readMember(error, 'status') === 404;

/**
 * Whatever made the polling reject, the outcome is 'unconfirmed' and not 'failed', because the
 * command may have done its work. Only running out of iterations is logged here.
 */
function giveUp(error: unknown): CancelOutcome {
  if (error instanceof PollingError && error.type === 'REACHED_MAX_ITERATION') {
    logger.error('Failed to confirm recurring transfer cancellation - query max polling reached.', {
      error,
    });
  }
  return 'unconfirmed';
}
