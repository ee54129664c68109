/*
 * Wraps a form's submit so that an income of zero is confirmed before the answers are sent. submit
 * has the form validated and then awaits confirmIncome, which answers at once for a positive
 * income and otherwise shows a dialog and waits for a press. If the applicant goes on, the answers
 * are sent; if not, focusIncome is called and nothing is sent. The caller has to render speedBump,
 * or a submit with zero would never finish.
 */
import { useRef, useState } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOrTell } from '../../stack/useTellFailure';
import '../strings';

type Answer = 'edit/close' | 'edit' | 'keepGoing';

interface Options<Answers> {
  /**
   * Has the shape of react-hook-form's handleSubmit once the form is set up, so the callback gets
   * answers that passed validation.
   */
  handleSubmit: (send: (answers: Answers) => Promise<void>) => () => Promise<void>;
  onContinue: (answers: Answers) => Promise<unknown>;
  focusIncome: () => void;
  testID: string;
}

/** Sends a form with an income in it, once, and says when that failed. */
export function useSubmitWithIncome<Answers extends { income: number }>(options: Options<Answers>) {
  const { handleSubmit, onContinue, focusIncome, testID } = options;
  const { confirmIncome, speedBump } = useZeroIncomeSpeedBump(testID);
  const send = useOrTell(onContinue);
  const runOneAtATime = useOneAtATime();
  // The wait for the dialog lies inside handleSubmit, so the form still counts as submitting while
  // the question is open.
  const submit = () =>
    runOneAtATime(
      handleSubmit(async (answers) => {
        if (await confirmIncome(answers.income)) await send(answers);
        else focusIncome();
      }),
    );
  return { submit, speedBump };
}

/** Has an income of nothing confirmed, which is mostly a slip. */
function useZeroIncomeSpeedBump(testID: string) {
  const [isVisible, setIsVisible] = useState(false);
  // Holds the resolve function of the promise that confirmIncome waits on. A ref suits it because
  // changing it needs no render.
  const decide = useRef<(isMeant: boolean) => void>(undefined);

  /** Gives whether to go on. */
  const confirmIncome = async (income: number) => {
    if (income > 0) return true;
    setIsVisible(true);
    // The function given to a promise runs at once, so decide is set before the dialog can be
    // answered.
    return new Promise<boolean>((resolve) => {
      decide.current = resolve;
    });
  };
  // Ends the wait in confirmIncome. A second press changes nothing, since a promise settles only
  // once.
  const answer = (isMeant: boolean) => {
    setIsVisible(false);
    decide.current?.(isMeant);
  };
  const speedBump = (
    <CreditCardOnboardingZeroAnnualIncomeSpeedBump
      visible={isVisible}
      onEditPress={() => answer(false)}
      onKeepGoingPress={() => answer(true)}
      testID={`${testID}-zero-income`}
    />
  );
  return { confirmIncome, speedBump };
}

interface Props {
  visible: boolean;
  onEditPress: () => void;
  onKeepGoingPress: () => void;
  testID: string;
}

function CreditCardOnboardingZeroAnnualIncomeSpeedBump(props: Props) {
  const { visible, onEditPress, onKeepGoingPress, testID } = props;
  const track = useAnalyticsTrack();
  // Closing the dialog has the same effect as choosing to edit, but is tracked under a name of its
  // own.
  const tracked = (context: Answer, action: () => void) => () => {
    // Not awaited, so the applicant's choice takes effect without waiting for the tracking.
    void track('CreditCardOnboardingZeroAnnualIncomeSpeedBump', { context });
    action();
  };
  return (
    <ConfirmDialogModal
      isVisible={visible}
      icon="AccountSupport"
      product="CreditCard"
      header={templateTs1('creditCardOnboardingZeroAnnualIncomeSpeedBumpTitle', { zero: '0' })}
      confirmButtonText={templateTs1('creditCardOnboardingZeroAnnualIncomeSpeedBumpEditButton')}
      onConfirmPress={tracked('edit', onEditPress)}
      cancelButtonText={templateTs1('creditCardOnboardingZeroAnnualIncomeSpeedBumpKeepGoingButton')}
      onCancelPress={tracked('keepGoing', onKeepGoingPress)}
      onCloseButton={tracked('edit/close', onEditPress)}
      testID={testID}
    />
  );
}
