/*
 * Drives the details of one recurring transfer: it finds the transfer in the list by id, asks
 * before canceling, sends the command, then goes back and shows a toast. From the moment the
 * customer confirms, a snapshot of the transfer stands in for the list entry. After a success the
 * snapshot and the busy flag stay set, so this screen can't send a second command while it closes;
 * after a failure both are reset and the customer can try again.
 */
import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { dollarsToPennies } from '@/core/format/currency';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandCancelRecurringTransferMutation } from '@/domain/banking/commands/transferCommands';
import type { RecurringTransfer } from '@/domain/banking/endpoints';
import { forgetCanceled } from '@/domain/transfers/execution/doubts';
import { type ShownRecurringTransfer, useRecurringTransfers } from './useRecurringTransfers';
import './strings';

/** Everything that the details of a recurring transfer show and do. */
export function useRecurringTransferDetailsScreen(transferId: string) {
  const navigation = useNavigation();
  const { show } = useToast();
  const transfers = useRecurringTransfers({ isAnew: false });
  const { isCancelling, executeCancelRecurringTransfer } = useCancelRecurringTransfer();
  const [isAsking, setIsAsking] = useState(false);
  // It leaves the list before the screen has gone.
  const [leaving, setLeaving] = useState<ShownRecurringTransfer>();
  // A ref and not state, because it must change at once: two presses before the next render would
  // both still read the old state.
  const isBusy = useRef(false);
  useLoader({ isLoading: isCancelling });
  // Undefined while the list has no data, or when no entry has this id; cancel then does nothing.
  const transfer = leaving ?? transfers.currentData?.find(({ id }) => id === transferId);

  async function cancel() {
    if (!transfer || isBusy.current) return;
    isBusy.current = true;
    setIsAsking(false);
    setLeaving(transfer);
    if (await executeCancelRecurringTransfer(transfer)) {
      // The customer may have moved to another screen while the command ran, and going back would
      // then close that one. The toast shows either way.
      if (navigation.isFocused()) navigation.goBack();
      show({ header: templateTs1('recurringTransferCanceledToast'), product: 'Cash' });
      return;
    }
    isBusy.current = false;
    setLeaving(undefined);
  }

  return {
    transfers,
    transfer,
    isAsking,
    ask: () => setIsAsking(true),
    keep: () => setIsAsking(false),
    cancel: () => void cancel(),
  };
}

const logger = new EnhancedLogger({
  namespace: 'CancelRecurringTransferMutation',
  teamTag: 'CORE_APP',
});

/** Gives a function that tells whether a recurring transfer is canceled. Why not, the customer has heard. */
function useCancelRecurringTransfer() {
  const userId = useAppSelector(selectUserId);
  const [send, { isLoading: isCancelling }] = useBankingCommandCancelRecurringTransferMutation();

  async function executeCancelRecurringTransfer(transfer: RecurringTransfer): Promise<boolean> {
    // A failure comes back in the result instead of being thrown, and it returns before
    // forgetCanceled is reached. That call matches a trail by accounts, frequency and amount in
    // cents, and passes over one whose earlier ids already include this transfer.
    const { error } = await send({ id: transfer.id, transfer_type: transfer.transfer_type });
    if (error) {
      logger.error('Unable to cancel recurring transfer', { error });
      return false;
    }
    // Set up again, it is a new one.
    await forgetCanceled(
      userId,
      (trail, before) =>
        !before?.includes(transfer.id) &&
        trail.type === 'recurring-transfer' &&
        trail.sourceId === transfer.source_id &&
        trail.destinationId === transfer.destination_id &&
        trail.frequency === transfer.frequency &&
        trail.cents === dollarsToPennies(transfer.amount),
    );
    return true;
  }
  return { isCancelling, executeCancelRecurringTransfer };
}
