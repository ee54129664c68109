import { useNavigation, usePreventRemove } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { closeButtonHeaderWithCustomPress } from '@/core/header/closeButtonHeaders';
import { useLatestRef } from '@/core/hooks/useLatestRef';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTransactionDisputeForm } from '../form/TransactionDisputeFormProvider';
import '../strings';

type FormExit = { closeForm: () => void; showHeaderLeft?: boolean };

/** Closing asks first while answers would be lost; nobody leaves before the reply is there. */
export function useFormExit({ closeForm, showHeaderLeft }: FormExit) {
  const navigation = useNavigation();
  const { submission } = useTransactionDisputeForm();
  const showExitBumper = useExitBumperModal({ onConfirm: closeForm });
  const onClosePress = useLatestRef(() => {
    if (submission.isUnderWay()) return;
    if (submission.stage === 'sent') closeForm();
    else showExitBumper();
  });

  useLayoutEffect(() => {
    const onPress = () => onClosePress.current();
    navigation.setOptions({
      header: closeButtonHeaderWithCustomPress({ onPress, showHeaderLeft }),
    });
  }, [navigation, onClosePress, showHeaderLeft]);

  usePreventRemove(submission.stage === 'sending', ({ data }) => {
    // A reply leads away from the form before this screen is drawn anew, and so still held.
    if (!submission.isUnderWay()) navigation.getParent()?.dispatch(data.action);
  });
}

const EXIT_BUTTON = 'DisputeTransactionFormExitModalButton';

/** Gives the function that asks whether the customer really leaves the form. */
function useExitBumperModal(callbacks: { onConfirm: () => void; onCancel?: () => void }) {
  const { showDialog } = useSpeedBumpDialog();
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
        onPress: () => latest.current.onCancel?.(),
      },
    });
}
