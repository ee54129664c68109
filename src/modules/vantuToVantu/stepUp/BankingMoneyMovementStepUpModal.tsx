import { toCurrencyFormat } from '@/core/format/currency';
import { StepUpFrame } from '@/core/layout/StepUpFrame';
import { templateTs1 } from '@/core/strings/templateTs1';
import { OTPVerificationForm } from './OTPVerificationForm';
import { SSNLastFourVerificationForm } from './SSNLastFourVerificationForm';
import './strings';
import { TextMessageHold } from './TextMessageHold';
import type { StepUp } from './useStepUp';
import { useStepUpForm } from './useStepUpForm';

/** Asks for the proof that a held payment waits for. Closing a form cancels the payment. */
export function BankingMoneyMovementStepUpModal({ name, ...stepUp }: StepUp & { name: string }) {
  const { stepUpVerificationType: type, transfer } = stepUp.held;
  const { form, submit, resend, isResending } = useStepUpForm(stepUp);
  const payment = { name, amount: toCurrencyFormat(transfer.amount) };
  const asking = {
    ...form,
    subHeaderText: templateTs1('sendStepUpSubHeader', payment),
    buttonText: templateTs1('sendStepUpButton'),
    buttonAnalytics: ['VantuToVantuStepUpButton', { verificationType: type }] as const,
  };
  return (
    <StepUpFrame
      title={templateTs1('sendStepUpTitle')}
      onClose={type === 'SMS' ? stepUp.onLeaveHeld : stepUp.onCancel}
      testID="banking-money-movement-step-up"
    >
      {type === 'SMS' ? (
        <TextMessageHold {...stepUp} text={templateTs1('sendStepUpTextMessageText', payment)} />
      ) : type === 'LAST_FOUR_SSN' ? (
        <SSNLastFourVerificationForm
          {...asking}
          headerText={templateTs1('sendStepUpLastFourHeader')}
          inputPlaceholderText={templateTs1('sendStepUpLastFourLabel')}
          onSubmit={({ ssnLastFour }) => submit(ssnLastFour)}
        />
      ) : (
        <OTPVerificationForm
          {...asking}
          headerText={templateTs1('sendStepUpCodeHeader')}
          onSubmit={({ otp }) => submit(otp)}
          onResendOTPCode={resend}
          isResendDisabled={isResending || form.isLoading}
        />
      )}
    </StepUpFrame>
  );
}
