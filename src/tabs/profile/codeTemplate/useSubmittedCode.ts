import { useDigitsEntry } from '@/components/codeEntry/useDigitsEntry';
import { runNetworkConnectivityTest } from '@/core/device/runNetworkConnectivityTest';
import { showNetworkAwareError } from '@/core/device/showNetworkAwareError';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { useAppDispatch } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useTimeTracker } from '@/core/timeTracking/useTimeTracker';
import { SubmitOTPFormTemplateError } from './SubmitOTPFormTemplateError';
import '@/modules/signIn/code/strings';

const CODE_LENGTH = 6;

interface Options {
  phoneNumber: string;
  /** Takes the number as the back end writes it, and may throw. */
  onSubmit: (phoneNumber: string, code: string) => unknown;
}

/** Hands the code over when its last digit is in, and shows what its taker says of it. */
export function useSubmittedCode({ phoneNumber, onSubmit }: Options) {
  const dispatch = useAppDispatch();
  const { startTimeTracking } = useTimeTracker();
  return useDigitsEntry({
    length: CODE_LENGTH,
    submit: async (code) => {
      startTimeTracking('Submit', { eventContext: 'Onboarding' });
      await onSubmit(formatPhoneNumberForApi(phoneNumber), code);
    },
    explain: (error) => {
      if (error instanceof SubmitOTPFormTemplateError && error.tooltipMessage) {
        return { text: error.tooltipMessage };
      }
      void runNetworkConnectivityTest().then(() => dispatch(showNetworkAwareError()));
      return { text: templateTs1('passwordlessCodeNotCheckedText'), keepsDigits: true };
    },
  });
}
