/*
 * Takes a texted code without a submit button and reports on it under the boxes. useSubmittedCode
 * joins the digit entry to the caller's onSubmit and turns whatever that throws into a text. The
 * page then offers either a retry or a new code through the same link, and swaps its footer for a
 * loader while a code is being checked. Callers that know what is wrong throw
 * SubmitOTPFormTemplateError; other errors are answered with a general text and a network check.
 */
import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { PageTitle } from 'vantu-ui/molecules/CopyHeader';
import { LoaderDots } from 'vantu-ui/molecules/LoaderDots';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import type { ButtonColor } from 'vantu-ui/theme/buttons/buttonColors';
import type { ColorKey } from 'vantu-ui/theme/colors';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { runNetworkConnectivityTest, showNetworkAwareError } from '@/core/device/network';
import { formatPhoneNumberForApi, formatPhoneNumberForDisplay } from '@/core/format/phone';
import { OTPInput } from '@/core/forms/otp/OTPInput';
import { useLoader } from '@/core/loader/useLoader';
import { useTimeTracker } from '@/core/monitoring/timeTrackers';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { DifferentNumberButton } from './DifferentNumberButton';
import { useDigitsEntry } from './DigitsEntry';
import { useResendCode } from './useResendCode';
import './strings';

/** Thrown by whoever takes the code, to say under the boxes what is wrong with it. */
export class SubmitOTPFormTemplateError extends Error {
  override readonly name = 'SubmitOTPFormTemplateError';
  readonly tooltipMessage: string;

  /**
   * Without a message the error is handled like an unknown one, since explain needs a text to
   * show.
   */
  constructor(tooltipMessage = '') {
    super(tooltipMessage);
    this.tooltipMessage = tooltipMessage;
  }
}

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
  /**
   * Takes away only the button for another number; the loader still appears during a submit.
   */
  disableFooter?: boolean;
  testID: string;
}

/** Asks for the code that went to a phone number, whatever it is for. */
export function SubmitOTPScreenTemplate(props: Props) {
  const {
    phoneNumber,
    onSubmit,
    product = 'Brand',
    withSquiggle = true,
    testID,
    header,
    title,
    subtitle,
  } = props;
  // While retry is set, the link under the boxes carries the retry label and calls it; otherwise
  // it asks for a new code.
  const { input, isSubmitting, retry, clear } = useSubmittedCode({ phoneNumber, onSubmit });
  const { handleResendPress } = useResendCode({ phoneNumber, dispatch: useAppDispatch() });
  useLoader({ isLoading: isSubmitting, variant: 'transparent', skipDelay: true });
  // The old digits go first, since they belong to the code that is being replaced.
  const resend = () => {
    clear();
    handleResendPress();
  };
  return (
    <ScrollLayout
      header={header}
      withSquiggle={withSquiggle}
      keyboardShouldPersistTaps="handled"
      footer={<SubmitOTPScreenTemplateFooter {...props} isSubmitting={isSubmitting} />}
      testID={testID}
    >
      <PageTitle
        title={title ?? templateTs1('passwordlessCodeVerifyTitle')}
        subtitle={
          subtitle ??
          templateTs1('passwordlessPhoneCodeSubTitle', {
            phoneNumber: formatPhoneNumberForDisplay(phoneNumber),
          })
        }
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

interface SubmitOTPScreenTemplateFooterProps {
  isSubmitting: boolean;
  disableFooter?: boolean;
  footerColor?: ButtonColor;
  loaderColor?: ColorKey;
  onSendToDifferentNumberTap: () => void;
  testID: string;
}

function SubmitOTPScreenTemplateFooter(props: SubmitOTPScreenTemplateFooterProps) {
  const {
    isSubmitting,
    disableFooter = false,
    testID,
    loaderColor,
    footerColor,
    onSendToDifferentNumberTap,
  } = props;
  // Checked before disableFooter, so progress shows even on pages without the button. It also
  // means that the number can't be changed from here while a code is being checked.
  if (isSubmitting) {
    return (
      <Box alignItems="center">
        <LoaderDots size={18} variant={loaderColor} testID={`${testID}-loader`} />
      </Box>
    );
  }
  if (disableFooter) return null;
  return (
    <DifferentNumberButton
      color={footerColor}
      onPress={onSendToDifferentNumberTap}
      testID={testID}
    />
  );
}

/**
 * Given to useDigitsEntry as the length at which a code is complete.
 */
const CODE_LENGTH = 6;

interface Options {
  phoneNumber: string;
  /** Takes the number as the back end writes it, and may throw. */
  onSubmit: (phoneNumber: string, code: string) => unknown;
}

/** Hands the code over when its last digit is in, and shows what its taker says of it. */
function useSubmittedCode({ phoneNumber, onSubmit }: Options) {
  const dispatch = useAppDispatch();
  const { startTimeTracking } = useTimeTracker();
  return useDigitsEntry({
    length: CODE_LENGTH,
    // Awaiting onSubmit makes a rejected promise fail this function too, just as a direct throw
    // does. Without it the submit would seem to succeed while the request was still running.
    submit: async (code) => {
      startTimeTracking('Submit', { eventContext: 'Onboarding' });
      // The caller gets the number in the API's format, while the subtitle shows the display
      // format.
      await onSubmit(formatPhoneNumberForApi(phoneNumber), code);
    },
    // A refusal with a message returns only that text. For other failures it's unknown whether the
    // code was wrong, so the result asks for the digits to be kept.
    explain: (error) => {
      if (error instanceof SubmitOTPFormTemplateError && error.tooltipMessage) {
        return { text: error.tooltipMessage };
      }
      // Not awaited: the text below is returned at once, and the network-aware error follows when
      // the test is done.
      void runNetworkConnectivityTest().then(() => dispatch(showNetworkAwareError()));
      return { text: templateTs1('passwordlessCodeNotCheckedText'), keepsDigits: true };
    },
  });
}
