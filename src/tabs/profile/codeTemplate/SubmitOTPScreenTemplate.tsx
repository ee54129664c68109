import { useHeaderHeight } from '@react-navigation/elements';
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { formatPhoneNumberForDisplay } from '@/core/format/phone';
import { OTPInput } from '@/core/forms/inputs/otp/OTPInput';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useResendCode } from '@/modules/signIn/code/useResendCode';
import { SubmitOTPScreenTemplateFooter } from './SubmitOTPScreenTemplateFooter';
import { useSubmittedCode } from './useSubmittedCode';
import './strings';

interface Props {
  title?: string;
  subtitle?: string;
  phoneNumber: string;
  /** Above the title. */
  header?: ReactNode;
  onSendToDifferentNumberTap: () => void;
  /** Takes the number as the back end writes it, and may throw. */
  onSubmit: (phoneNumber: string, code: string) => unknown;
  footerColor?: ButtonColor;
  loaderColor?: ColorKey;
  product?: ProductName;
  withSquiggle?: boolean;
  disableFooter?: boolean;
  testID: string;
}

/** Asks for the code that went to a phone number, whatever it is for. */
export function SubmitOTPScreenTemplate(props: Props) {
  const { phoneNumber, onSubmit, product = 'Brand', withSquiggle = true, testID } = props;
  const { input, isSubmitting, retry, clear } = useSubmittedCode({ phoneNumber, onSubmit });
  const { handleResendPress } = useResendCode({ phoneNumber, dispatch: useAppDispatch() });
  useLoader({ isLoading: isSubmitting, variant: 'transparent', skipDelay: true });
  const resend = () => {
    clear();
    handleResendPress();
  };
  return (
    <ScrollLayout
      headerHeight={useHeaderHeight()}
      header={props.header}
      withSquiggle={withSquiggle}
      keyboardShouldPersistTaps="handled"
      footer={<SubmitOTPScreenTemplateFooter {...props} isSubmitting={isSubmitting} />}
      testID={testID}
    >
      <CopyHeader
        title={props.title ?? templateTs1('passwordlessCodeVerifyTitle')}
        subtitle={
          props.subtitle ??
          templateTs1('passwordlessPhoneCodeSubTitle', {
            phoneNumber: formatPhoneNumberForDisplay(phoneNumber),
          })
        }
        titleVariant="title-xl-bold-corvel"
        subtitleVariant="body-m-regular"
        testID={testID}
      />
      <Box marginVertical="m" paddingHorizontal="s">
        <OTPInput
          {...input}
          product={product}
          tooltip={templateTs1('passwordlessCodeDidNotReceiveButton')}
          tooltipLink={
            retry
              ? templateTs1('passwordlessCodeRetryButton')
              : templateTs1('passwordlessCodeResendButton')
          }
          onTooltipLinkPress={retry ?? resend}
          testID={`${testID}-code`}
        />
      </Box>
    </ScrollLayout>
  );
}
