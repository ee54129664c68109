/*
 * Checks the code sent to a new address or number and, through the hook chosen by context, carries
 * out the change. The screen owns the refusal text while OTPCodeForm owns the typed digits. A full
 * code goes from the form to handleSubmit; a wrong one comes back as text through setApiErrorText,
 * and other ends lead to navigation inside the chosen hook.
 */
import { type ReactNode, useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useOTPOnResend } from '@/components/codeEntry/useOTPOnResend';
import { QuestionPage } from '@/components/QuestionPage';
import { breakableAddress } from '@/core/format/text';
import { OTPInput } from '@/core/forms/otp/OTPInput';
import { useSubmitOnValid } from '@/core/forms/useSubmitOnValid';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CodeContext, VerifyOTPCodeParams } from '@/domain/profile/contactTypes';
import type { ContactChangeOptions } from './useContactChange';
import { useProfileEditOTPOnSubmit } from './useProfileEditOTPOnSubmit';
import { useRecoveryEditOTPOnSubmit } from './useRecoveryEditOTPOnSubmit';
import './strings';
import '@/components/codeEntry/strings';

const logger = baseLogger.extend('User Edit');

/** Proves a new address or number by the code that went to it, and makes the change. */
export function VerifyOTPCodeScreen({ route }: { route: { params: VerifyOTPCodeParams } }) {
  const { context, otpSentTo, verificationType } = route.params;
  const [apiErrorText, setApiErrorText] = useState<string>();
  // The setter goes down to useContactChange, which calls it when the code itself is refused.
  // Other failures leave this text alone.
  const { handleSubmit, isLoading } = useOTPOnSubmit({
    context,
    otpSentTo,
    verificationType,
    logger,
    setOTPFormErrorText: setApiErrorText,
  });
  // A resend goes to the same otpSentTo as the first code. Its isResending is joined with
  // isLoading below, so one loader covers both requests.
  const { handleResendOTP, isResending } = useOTPOnResend({
    context,
    verificationType,
    sendTo: otpSentTo,
  });
  return (
    <OTPCodeForm
      header={templateTs1('passwordlessCodeTitle', {
        verificationField: breakableAddress(otpSentTo),
      })}
      apiErrorText={apiErrorText}
      resetApiErrorText={() => setApiErrorText(undefined)}
      isLoading={isLoading || isResending}
      onSubmit={handleSubmit}
      onResendOTPCode={handleResendOTP}
      testID="verify-otp-code-form"
    />
  );
}

interface OTPCodeFormProps {
  header: string;
  /** Why the last code was refused; it stays until the next one is begun. */
  apiErrorText?: string;
  /**
   * Called on typing and on resend, since the text belongs to the parent and not to the form.
   */
  resetApiErrorText: () => void;
  isLoading: boolean;
  /** Takes the code as soon as its last digit is in. */
  onSubmit: (form: { otp: string }) => Promise<unknown>;
  onResendOTPCode: () => unknown;
  product?: ProductName;
  footer?: ReactNode;
  testID: string;
}

/**
 * Sets both the length of the input and the length that counts as complete, so the two can't drift
 * apart.
 */
const CODE_LENGTH = 6;

/** Asks for the code that proves an address or number to be the customer's. */
function OTPCodeForm(props: OTPCodeFormProps) {
  const {
    apiErrorText,
    resetApiErrorText,
    isLoading,
    onSubmit,
    onResendOTPCode,
    header,
    footer,
    testID,
    product,
  } = props;
  // Kept apart from the refusal text, so the digits can be emptied while the reason stays on
  // screen.
  const [otp, setOtp] = useState('');
  useLoader({ isLoading, variant: 'transparent', skipDelay: true });
  // Five digits give isValid false and the sixth makes it true. A standing refusal is reported as
  // hasErrors until typing or a resend resets it.
  useSubmitOnValid({
    isValid: otp.length === CODE_LENGTH,
    hasErrors: Boolean(apiErrorText),
    onSubmit: async () => {
      // The digits stay until the attempt has settled. handleSubmit catches a refused code instead
      // of rejecting, so the clearing below runs after a wrong code too; it calls setOtp directly
      // and so leaves the refusal text in place.
      await onSubmit({ otp });
      // A code is good for one try.
      setOtp('');
    },
  });
  return (
    <QuestionPage
      title={header}
      subtitle={templateTs1('contactCodeSubtitle')}
      footer={footer}
      testID={testID}
    >
      <Box paddingHorizontal="s">
        <OTPInput
          passcodeLength={CODE_LENGTH}
          value={otp}
          onChangeText={(text) => {
            // The first change after a refusal also removes its text, which turns hasErrors off
            // before the next full code.
            setOtp(text);
            resetApiErrorText();
          }}
          isError={Boolean(apiErrorText)}
          errorText={apiErrorText}
          tooltip={templateTs1('contactCodeDidNotReceive')}
          tooltipLink={templateTs1('contactCodeResend')}
          onTooltipLinkPress={() => {
            // Digits typed so far belong to the earlier code, so they and its refusal go before a
            // new one is requested.
            setOtp('');
            resetApiErrorText();
            onResendOTPCode();
          }}
          product={product}
          testID={`${testID}-code`}
        />
      </Box>
    </QuestionPage>
  );
}

/** What a code does depends on where the change was begun. */
function useOTPOnSubmit(options: ContactChangeOptions & { context: CodeContext }) {
  // Both hooks run on every render because React needs the same hook order each time; only the
  // returned handler differs. Neither hook is given the context.
  const { context, ...change } = options;
  const profileEdit = useProfileEditOTPOnSubmit(change);
  const recoveryEdit = useRecoveryEditOTPOnSubmit(change);
  // Any context other than 'recoveryEdit' falls to the profile's handling.
  return context === 'recoveryEdit' ? recoveryEdit : profileEdit;
}
