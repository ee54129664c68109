/*
 * Keeps the state behind the form for a new card's code: checking it, sending another one, or
 * giving the card up. Errors from checking and resending go through toRefusal, and errorKey and
 * isDisabled hold its answer for the next render. A right code ends in onVerified and closing ends
 * in onGiveUp; after a refusal neither is called, so the form stays.
 */
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  isBankingMoneyMovementStepUpExpiredApiError,
  isBankingMoneyMovementStepUpIncorrectInputApiError,
  isBankingMoneyMovementStepUpMaxAttemptsMetApiError,
} from '@/core/api/apiErrorPredicates';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { delay } from '@/core/time/delay';
import { ONE_FIFTH_SEC_IN_MS } from '@/core/time/timeConstants';
import { useAuthUserPhoneNumber } from '@/domain/authUser/authUserQueries';
import {
  useBankingCommandRemoveWalletDeviceMutation,
  useResendBankingWalletDeviceCodeMutation,
  useVerifyBankingWalletDeviceMutation,
} from '@/domain/banking/commands/linkedAccountCommands';
import '@/core/forms/otp/strings';
import '../strings';

export type CardStepUp = {
  deviceId: string;
  onVerified: (deviceId: string) => void;
  onGiveUp: (reason: 'debitCardNotConfirmed') => void;
};

/**
 * takesAnother is true for a wrong code alone; false disables the form until a resend succeeds.
 */
type Refusal = { textKey: string; takesAnother: boolean };

/** Another try with the same code, or a new one, may help or not. */
function toRefusal(error: unknown): Refusal {
  if (isBankingMoneyMovementStepUpIncorrectInputApiError(error)) {
    return { textKey: 'otpStepUpInputErrorText', takesAnother: true };
  }
  if (isBankingMoneyMovementStepUpExpiredApiError(error)) {
    return { textKey: 'otpStepUpExpiredErrorText', takesAnother: false };
  }
  if (isBankingMoneyMovementStepUpMaxAttemptsMetApiError(error)) {
    return { textKey: 'moneyMovementStepUpMaxInputAttemptsErrorText', takesAnother: false };
  }
  // Whatever the three checks above don't recognise lands here and disables the form too, as its
  // text asks for a new code.
  return { textKey: 'moneyMovementStepUpGenericApiErrorText', takesAnother: false };
}

/** What the form for a new card's code shows and does. */
export function useCardStepUp({ deviceId, onVerified, onGiveUp }: CardStepUp) {
  const [verify] = useVerifyBankingWalletDeviceMutation();
  const [resend, { isLoading: isResending }] = useResendBankingWalletDeviceCodeMutation();
  const [remove] = useBankingCommandRemoveWalletDeviceMutation();
  const userId = useAppSelector(selectUserId);
  const { phoneNumber } = useAuthUserPhoneNumber();
  const toast = useToast();
  const [isLoading, setIsLoading] = useState(false);
  const [isDisabled, setIsDisabled] = useState(false);
  const [errorKey, setErrorKey] = useState<string>();

  // Sets both states together so that the text and the lock agree: a wrong code gives its text
  // with isDisabled false, an expired one its text with isDisabled true.
  const refuse = (error: unknown) => {
    const { textKey, takesAnother } = toRefusal(error);
    setErrorKey(textKey);
    setIsDisabled(!takesAnother);
  };

  async function onSubmit({ otp }: { otp: string }) {
    // Raised before the request so that close and resend hold still while the code is being
    // checked.
    setIsLoading(true);
    const { data, error } = await verify({ device_id: deviceId, verification_data: { otp } });
    if (data) {
      // isLoading is still true during this pause, so close does nothing between the right code
      // and onVerified.
      await delay(ONE_FIFTH_SEC_IN_MS);
      onVerified(data.device_id);
    } else refuse(error);
    setIsLoading(false);
  }

  /** Without the code the card is of no use, and would be in the way of adding it again. */
  async function close() {
    // Without this, the card could be removed while its code is being accepted. It stops a second
    // tap on close as well, since close never lowers the flag again.
    if (isLoading) return;
    setIsLoading(true);
    // The result isn't looked at, so the customer gets out whether or not the removal worked.
    await remove({ device_id: deviceId });
    onGiveUp('debitCardNotConfirmed');
  }

  async function onResendOTPCode() {
    const { error } = await resend({ device_id: deviceId });
    // A failed resend shows its own text and returns before the reset and the toast, which belong
    // to success.
    if (error) return refuse(error);
    // A new code clears the old refusal, so a form that was locked by an expired code opens again.
    setErrorKey(undefined);
    setIsDisabled(false);
    toast.show({ header: templateTs1('passwordlessCodeResendToast'), product: 'Cash' });
  }

  return {
    onSubmit,
    onResendOTPCode,
    isResendDisabled: !userId || !phoneNumber || isResending || isLoading,
    isLoading,
    isDisabled,
    apiErrorText: errorKey && templateTs1(errorKey),
    resetApiErrorText: () => {
      // While no code is taken, the customer needs to see why.
      if (!isDisabled) setErrorKey(undefined);
    },
    close,
  };
}
