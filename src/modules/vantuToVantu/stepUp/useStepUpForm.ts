import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useBankingCommandResendSendCodeMutation } from '@/domain/vantuToVantu/sendApi';
import './strings';
import type { StepUp } from './useStepUp';
import { isWrongAnswer } from './verificationErrors';

const logger = baseLogger.extend('Banking Money Movement Step Up');

/** Hands an answer on, and keeps why it was refused. */
export function useStepUpForm({ held, onSubmit }: StepUp) {
  const [apiErrorText, setApiErrorText] = useState<string>();
  const [isLoading, setIsLoading] = useState(false);
  const [resendCode, { isLoading: isResending }] = useBankingCommandResendSendCodeMutation();
  const toast = useToast();
  const wrongText =
    held.stepUpVerificationType === 'OTP' ? 'sendStepUpWrongCodeText' : 'sendStepUpWrongDigitsText';

  return {
    form: { apiErrorText, isLoading, resetApiErrorText: () => setApiErrorText(undefined) },
    /** Only a refusal ends the waiting; after anything else the form goes away. */
    submit(input: string) {
      setApiErrorText(undefined);
      setIsLoading(true);
      return onSubmit(input).catch((error) => {
        setIsLoading(false);
        setApiErrorText(templateTs1(isWrongAnswer(error) ? wrongText : 'sendStepUpUncheckedText'));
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
