/*
 * Texts a new sign-in code and keeps the state of the dialog that offers it. A press starts the
 * request, closes the dialog and notes the time, without waiting for the answer. The outcome comes
 * later, as a toast or, after a connectivity test, as an error.
 */
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { startPhonePasswordless } from '@/core/auth/signInRequests';
import { runNetworkConnectivityTest, showNetworkAwareError } from '@/core/device/network';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import type { AppDispatch } from '@/core/store/createStore';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetProduct } from '@/domain/onboarding/onboardingProducts';
import './strings';
import '@/core/forms/otp/strings';

type Options = { phoneNumber: string; dispatch: AppDispatch };

/** Texts the code again. The caller decides from `codeResentAt` how soon that may be. */
export function useResendCode({ phoneNumber, dispatch }: Options) {
  const [isMissingOTPCodeModalVisible, setIsMissingOTPCodeModalVisible] = useState(false);
  // Stays 0 until the first press, then holds milliseconds since the epoch.
  const [codeResentAt, setCodeResentAt] = useState(0);
  const { uiProduct } = useGetProduct();
  const toast = useToast();
  const track = useAnalyticsTrack();

  const send = async () => {
    try {
      await startPhonePasswordless(formatPhoneNumberForApi(phoneNumber));
      toast.show({ header: templateTs1('passwordlessCodeResendToast'), product: uiProduct });
    } catch {
      void track('LoginErrorModalDisplayed', { loginType: 'sms' });
      await runNetworkConnectivityTest();
      await dispatch(showNetworkAwareError());
    }
  };

  const handleResendPress = () => {
    // send catches a failed request itself, so its promise can be dropped here.
    void send();
    setIsMissingOTPCodeModalVisible(false);
    // Taken at the press, so a wait counted from it begins before the answer is in.
    setCodeResentAt(Date.now());
  };

  return {
    handleResendPress,
    isMissingOTPCodeModalVisible,
    setIsMissingOTPCodeModalVisible,
    codeResentAt,
  };
}
