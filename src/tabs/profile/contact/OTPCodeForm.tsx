import type { ReactNode } from 'react';
import { useState } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { SignInPage } from '@/components/codeEntry/SignInPage';
import { OTPInput } from '@/core/forms/inputs/otp/OTPInput';
import { useSubmitOnValid } from '@/core/forms/useSubmitOnValid';
import { useLoader } from '@/core/loader/useLoader';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/profile/strings';

interface Props {
  header: string;
  /** Why the last code was refused; it stays until the next one is begun. */
  apiErrorText?: string;
  resetApiErrorText: () => void;
  isLoading: boolean;
  /** Takes the code as soon as its last digit is in. */
  onSubmit: (form: { otp: string }) => Promise<unknown>;
  onResendOTPCode: () => unknown;
  product?: ProductName;
  footer?: ReactNode;
  testID: string;
}

const CODE_LENGTH = 6;

/** Asks for the code that proves an address or number to be the customer's. */
export function OTPCodeForm(props: Props) {
  const { apiErrorText, resetApiErrorText, isLoading, onSubmit, onResendOTPCode } = props;
  const [otp, setOtp] = useState('');
  useLoader({ isLoading, variant: 'transparent', skipDelay: true });
  useSubmitOnValid({
    isValid: otp.length === CODE_LENGTH,
    hasErrors: Boolean(apiErrorText),
    onSubmit: async () => {
      await onSubmit({ otp });
      // A code is good for one try.
      setOtp('');
    },
  });
  return (
    <SignInPage
      title={props.header}
      subtitle={templateTs1('contactCodeSubtitle')}
      footer={props.footer}
      testID={props.testID}
    >
      <Box paddingHorizontal="s">
        <OTPInput
          passcodeLength={CODE_LENGTH}
          value={otp}
          onChangeText={(text) => {
            setOtp(text);
            resetApiErrorText();
          }}
          isError={Boolean(apiErrorText)}
          errorText={apiErrorText}
          tooltip={templateTs1('contactCodeDidNotReceive')}
          tooltipLink={templateTs1('contactCodeResend')}
          onTooltipLinkPress={() => {
            setOtp('');
            resetApiErrorText();
            onResendOTPCode();
          }}
          product={props.product}
          testID={`${props.testID}-code`}
        />
      </Box>
    </SignInPage>
  );
}
