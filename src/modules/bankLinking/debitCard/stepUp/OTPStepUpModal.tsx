/*
 * Draws the modal for a card's code, while the state and the requests live in useCardStepUp. Its
 * close goes to the frame and everything else to the form.
 */
import { OTPVerificationForm } from '@/components/codeEntry/OTPVerificationForm';
import { StepUpFrame } from '@/core/layout/StepUpFrame';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type CardStepUp, useCardStepUp } from './useCardStepUp';
import '../strings';

/** Asks for the code by which customers prove that a card is theirs. */
export function OTPStepUpModal(stepUp: CardStepUp) {
  // The rest is spread into the form, so the hook's keys have to match the form's props.
  const { close, ...form } = useCardStepUp(stepUp);
  return (
    <StepUpFrame title={templateTs1('otpStepUpTitle')} onClose={close} testID="debit-card-step-up">
      <OTPVerificationForm
        {...form}
        headerText={templateTs1('otpStepUpHeader')}
        subHeaderText={templateTs1('otpStepUpSubheader')}
        buttonText={templateTs1('confirm')}
        buttonAnalytics={['AddDebitCardStepUpConfirm']}
      />
    </StepUpFrame>
  );
}
