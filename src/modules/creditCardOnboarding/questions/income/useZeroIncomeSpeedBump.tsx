/*
 * Puts a confirmation dialog between an entered income and the step that follows it. The hook
 * returns a function to await and an element to render; the caller needs both, because the promise
 * settles only through the dialog's buttons. Each press is tracked before it is acted on.
 */
import { useRef, useState } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { ConfirmDialogModal } from '@/core/dialogs/ConfirmDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

type Answer = 'edit/close' | 'edit' | 'keepGoing';

/** Has an income of nothing confirmed, which is mostly a slip. */
export function useZeroIncomeSpeedBump(testID: string) {
  const [isVisible, setIsVisible] = useState(false);
  // Holds the resolver of the promise being waited for. A ref suits it, as changing it needs no
  // new render.
  const decide = useRef<(isMeant: boolean) => void>(undefined);

  /** Gives whether to go on. */
  const confirmIncome = async (income: number) => {
    // Positive incomes pass without a dialog. Everything else asks, including NaN, for which this
    // comparison is false.
    if (income > 0) return true;
    setIsVisible(true);
    return new Promise<boolean>((resolve) => {
      decide.current = resolve;
    });
  };
  // Resolving a settled promise again does nothing, so a second press cannot change the first
  // answer.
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
  // Closing and editing both answer false and differ only in the context that is tracked. The
  // tracking is not awaited, so it cannot delay the answer.
  const tracked = (context: Answer, action: () => void) => () => {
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
