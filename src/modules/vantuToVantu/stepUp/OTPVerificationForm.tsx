import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import { OTPInput } from '@/core/forms/inputs/otp/OTPInput';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/profile/strings';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import type { VerificationFormProps } from './VerificationFormProps';

interface Props extends VerificationFormProps<{ otp: string }> {
  onResendOTPCode: () => unknown;
  isResendDisabled?: boolean;
}

const CODE_LENGTH = 6;

/** Asks for a one-time code. Money moves by it, so it waits for the button. */
export function OTPVerificationForm(props: Props) {
  const { apiErrorText, resetApiErrorText, testID = 'otp-verification-form' } = props;
  const [otp, setOtp] = useState('');
  const type = (text: string) => {
    setOtp(text);
    resetApiErrorText?.();
  };
  const submit = async () => {
    await props.onSubmit({ otp });
    setOtp('');
  };
  const resend = () => {
    if (props.isResendDisabled) return;
    type('');
    props.onResendOTPCode();
  };
  return (
    <SignInPage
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
    </SignInPage>
  );
}
