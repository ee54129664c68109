/*
 * Opens a dialog that asks for confirmation before the form is left, and passes the choice on to
 * the caller.
 */
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

const EXIT_BUTTON = 'DisputeTransactionFormExitModalButton';

/** Gives the function that asks whether the customer really leaves the form. */
export function useExitBumperModal(callbacks: { onConfirm: () => void; onCancel?: () => void }) {
  const { showDialog } = useSpeedBumpDialog();
  // The dialog can stay open while the screen renders again, so the callbacks are looked up at the
  // press and not when it opens.
  const latest = useLatestRef(callbacks);
  return () =>
    showDialog({
      header: templateTs1('disputeIntakeFormExitModalTitle'),
      primaryBody: templateTs1('disputeIntakeFormExitModalSubtitle'),
      primaryButton: {
        text: templateTs1('disputeIntakeFormExitModalConfirmButton'),
        analytics: [EXIT_BUTTON, { ExitStatus: 'Confirmed' }],
        onPress: () => latest.current.onConfirm(),
      },
      secondaryButton: {
        text: templateTs1('disputeIntakeFormExitModalCancelButton'),
        analytics: [EXIT_BUTTON, { ExitStatus: 'Cancelled' }],
        // onCancel is optional; without it, the press calls nothing further here.
        onPress: () => latest.current.onCancel?.(),
      },
    });
}
