import { useState } from 'react';
import { useOTPOnResend } from '@/core/forms/inputs/otp/useOTPOnResend';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { VerifyOTPCodeParams } from '@/domain/profile/contactTypes';
import { OTPCodeForm } from './OTPCodeForm';
import { useOTPOnSubmit } from './useOTPOnSubmit';
import '@/domain/profile/strings';

const logger = baseLogger.extend('User Edit');

/** Proves a new address or number by the code that went to it, and makes the change. */
export function VerifyOTPCodeScreen({ route }: { route: { params: VerifyOTPCodeParams } }) {
  const { context, otpSentTo, verificationType } = route.params;
  const [apiErrorText, setApiErrorText] = useState<string>();
  const { handleSubmit, isLoading } = useOTPOnSubmit({
    context,
    otpSentTo,
    verificationType,
    logger,
    setOTPFormErrorText: setApiErrorText,
  });
  const { handleResendOTP, isResending } = useOTPOnResend({
    context,
    verificationType,
    sendTo: otpSentTo,
  });
  return (
    <OTPCodeForm
      header={templateTs1('passwordlessCodeTitle', { verificationField: otpSentTo })}
      apiErrorText={apiErrorText}
      resetApiErrorText={() => setApiErrorText(undefined)}
      isLoading={isLoading || isResending}
      onSubmit={handleSubmit}
      onResendOTPCode={handleResendOTP}
      testID="verify-otp-code-form"
    />
  );
}
