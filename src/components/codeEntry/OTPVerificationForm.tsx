/*
 * Keeps the typed code in local state and hands it to the caller when the button is pressed. The
 * caller owns the rest: the loading flag, the disabled flag and the error text. Each change of the
 * digits therefore also asks the caller to drop its error, so that a refusal doesn't stay beside a
 * new code.
 */
import { useState } from 'react';
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { QuestionPage } from '@/components/QuestionPage';
import { OTPInput } from '@/core/forms/otp/OTPInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** What the forms that ask for a proof have in common. */
export interface VerificationFormProps<Values> {
  headerText: string;
  subHeaderText?: string;
  buttonText: string;
  buttonAnalytics: AnalyticsPair;
  onSubmit: (values: Values) => Promise<void>;
  /**
   * The form doesn't track its own submit, so the button shows progress only through this flag.
   */
  isLoading?: boolean;
  isDisabled?: boolean;
  /** Why the last answer was refused. */
  apiErrorText?: string;
  resetApiErrorText?: () => void;
  testID?: string;
}

interface OTPVerificationFormProps extends VerificationFormProps<{ otp: string }> {
  onResendOTPCode: () => unknown;
  isResendDisabled?: boolean;
}

/**
 * Sets both the number of boxes and the length that enables the button: with five digits in, 5 < 6
 * keeps it off.
 */
const CODE_LENGTH = 6;

/** Asks for a one-time code. Money moves by it, so it waits for the button. */
export function OTPVerificationForm(props: OTPVerificationFormProps) {
  const { apiErrorText, resetApiErrorText, testID = 'otp-verification-form' } = props;
  const [otp, setOtp] = useState('');
  const type = (text: string) => {
    setOtp(text);
    resetApiErrorText?.();
  };
  // The code is emptied only after onSubmit resolves. If it rejects, the second step isn't reached
  // and the digits stay in the boxes.
  const submit = async () => {
    await props.onSubmit({ otp });
    setOtp('');
  };
  // While resending is disabled the link does nothing, and the digits stay. Otherwise they are
  // emptied through type, which resets the caller's error too, before the new code is asked for.
  const resend = () => {
    if (props.isResendDisabled) return;
    type('');
    props.onResendOTPCode();
  };
  return (
    <QuestionPage
      title={props.headerText}
      subtitle={props.subHeaderText}
      testID={testID}
      footer={
        <Button
          color="productCash"
          disabled={props.isDisabled || otp.length < CODE_LENGTH}
          loading={props.isLoading}
          onPress={() => void submit()}
          analytics={props.buttonAnalytics}
          testID={`${testID}-submit-button`}
        >
          {props.buttonText}
        </Button>
      }
    >
      <Box paddingHorizontal="s">
        <OTPInput
          passcodeLength={CODE_LENGTH}
          value={otp}
          onChangeText={type}
          isError={apiErrorText !== undefined}
          errorText={apiErrorText}
          tooltip={templateTs1('contactCodeDidNotReceive')}
          tooltipLink={templateTs1('contactCodeResend')}
          onTooltipLinkPress={resend}
          product="Cash"
          testID={`${testID}-input`}
        />
      </Box>
    </QuestionPage>
  );
}
