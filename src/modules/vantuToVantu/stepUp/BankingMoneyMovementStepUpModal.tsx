import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { OTPVerificationForm } from '@/components/codeEntry/OTPVerificationForm';
import {
  isBankingMoneyMovementStepUpExpiredApiError as isExpired,
  isBankingMoneyMovementStepUpIncorrectInputApiError as isWrongAnswer,
} from '@/core/api/apiErrorPredicates';
import { toCurrencyFormat } from '@/core/format/currency';
import { StepUpFrame } from '@/core/layout/StepUpFrame';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandResendSendCodeMutation } from '@/domain/vantuToVantu/sendApi';
import { SSNLastFourVerificationForm } from './SSNLastFourVerificationForm';
import { TextMessageHold } from './TextMessageHold';
import type { StepUp } from './useStepUp';
import './strings';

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

const logger = baseLogger.extend('Banking Money Movement Step Up');

/** Hands an answer on, and keeps why it was refused. */
function useStepUpForm({ held, onSubmit }: StepUp) {
  const [apiErrorText, setApiErrorText] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);
  const [resendCode, { isLoading: isResending }] = useBankingCommandResendSendCodeMutation();
  const toast = useToast();
  const wrongText =
    held.stepUpVerificationType === 'OTP' ? 'sendStepUpWrongCodeText' : 'sendStepUpWrongDigitsText';

  function explain(error: unknown): string {
    if (isExpired(error)) return templateTs1('sendStepUpExpiredCodeText');
    return templateTs1(isWrongAnswer(error) ? wrongText : 'sendStepUpUncheckedText');
  }

  return {
    form: { apiErrorText, isLoading, resetApiErrorText: () => setApiErrorText(undefined) },
    /** Only a refusal ends the waiting; after anything else the form goes away. */
    submit(input: string) {
      setApiErrorText(undefined);
      setIsLoading(true);
      return onSubmit(input).catch((error) => {
        setIsLoading(false);
        setApiErrorText(explain(error));
      });
    },
    isResending,
    async resend() {
      const { error } = await resendCode({
        user_id: held.userId,
        vantu_to_vantu_id: held.vantuToVantuId,
        verification_id: held.verificationId,
      });
      if (!error) return toast.show({ header: templateTs1('passwordlessCodeResendToast') });
      logger.error('Unable to send a new code', { error, team_tag: 'MONEY' });
      setApiErrorText(templateTs1('sendStepUpCodeNotSentText'));
    },
  };
}
