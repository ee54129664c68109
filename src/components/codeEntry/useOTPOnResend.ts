/*
 * Asks for a new ownership code by e-mail or phone and reports the outcome. handleResendOTP raises
 * isResending, sends the request that verificationType calls for, then shows a toast on success or
 * the error dialog on failure. It catches a failed request itself, so callers follow progress
 * through isResending and not through a rejection.
 */
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { baseLogger } from '@/core/logger/baseLogger';
import { selectProductIntent } from '@/core/onboarding/onboardingSelectors';
import { UI_PRODUCT_TYPE_MAP } from '@/core/products/productTypeMaps';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  useAuthenticationCommandStartEmailOwnershipMutation,
  useAuthenticationCommandStartPhoneNumberOwnershipMutation,
} from '@/domain/authUser/authUserCommands';
import '@/core/forms/otp/strings';

interface Resend {
  /** Names the flow in the log. */
  context: string;
  verificationType: 'EMAIL' | 'PHONE';
  sendTo: string;
}

const logger = baseLogger.extend('OTP Resend');

/** Sends another code to the address or number that a customer is proving to be theirs. */
export function useOTPOnResend({ context, verificationType, sendTo }: Resend) {
  const [isResending, setIsResending] = useState(false);
  const [startEmailOwnership] = useAuthenticationCommandStartEmailOwnershipMutation();
  const [startPhoneNumberOwnership] = useAuthenticationCommandStartPhoneNumberOwnershipMutation();
  const product = useAppSelector(selectProductIntent);
  const dispatch = useAppDispatch();
  const toast = useToast();

  // unwrap makes a failed mutation reject; otherwise the toast would appear for failures as well.
  // A phone number is reformatted first, for example (212) 555-0100 to +12125550100, while an
  // e-mail goes as it is.
  const send = () =>
    verificationType === 'EMAIL'
      ? startEmailOwnership({ email: sendTo }).unwrap()
      : startPhoneNumberOwnership({ phone_number: formatPhoneNumberForApi(sendTo) }).unwrap();

  const handleResendOTP = async () => {
    setIsResending(true);
    try {
      await send();
      toast.show({
        header: templateTs1('passwordlessCodeResendToast'),
        product: product && UI_PRODUCT_TYPE_MAP[product],
      });
    } catch (error) {
      logger.error(`Failed to send OTP code to ${verificationType} for ${context} context`, {
        error,
      });
      dispatch(showErrorModal());
    }
    // Reached after success and failure alike, since the catch doesn't throw on.
    setIsResending(false);
  };

  return { handleResendOTP, isResending };
}
