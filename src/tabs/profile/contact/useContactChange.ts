import { useState } from 'react';
import { isAuthOTPInvalidCodeApiError } from '@/core/api/errors/apiErrorPredicates';
import { useStepUpContactUpdate } from '@/core/authUser/useStepUpContactUpdate';
import type { Logger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { VerificationType } from '@/domain/profile/contactTypes';
import { useProveOwnership } from './useProveOwnership';
import { useWaitForChange } from './useWaitForChange';
import '@/domain/profile/strings';

export interface ContactChangeOptions {
  otpSentTo: string;
  verificationType: VerificationType;
  logger: Pick<Logger, 'error'>;
  setOTPFormErrorText: (text: string) => void;
}

interface Ends {
  onChanged: () => void;
  /** The customer closed the identity check that the change needs. */
  onExit: () => void;
  /** Any other end than a wrong code. */
  onFailure: (error: unknown) => void;
}

/** Makes the change that a code proves the right to. */
export function useContactChange(options: ContactChangeOptions, ends: Ends) {
  const { otpSentTo, verificationType, setOTPFormErrorText } = options;
  const [isSending, setIsSending] = useState(false);
  const [isWaiting, setIsWaiting] = useState(false);
  const proveOwnership = useProveOwnership(verificationType, otpSentTo);
  const waitForChange = useWaitForChange(verificationType, otpSentTo);
  const update = useStepUpContactUpdate();

  const finish = async () => {
    setIsWaiting(true);
    await waitForChange();
    setIsWaiting(false);
    ends.onChanged();
  };
  const fail = (error: unknown) => {
    if (isAuthOTPInvalidCodeApiError(error)) {
      setOTPFormErrorText(templateTs1('passwordlessCodeErrorText'));
    } else {
      ends.onFailure(error);
    }
  };

  const handleSubmit = async ({ otp }: { otp: string }) => {
    setIsSending(true);
    try {
      await update({
        verificationType,
        ownershipToken: await proveOwnership(otp),
        onSuccess: () => void finish(),
        onExit: ends.onExit,
        onError: fail,
      });
    } catch (error) {
      fail(error);
    }
    setIsSending(false);
  };
  return { handleSubmit, isLoading: isSending || isWaiting };
}
