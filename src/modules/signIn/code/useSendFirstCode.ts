import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { startEmailPasswordless, startPhonePasswordless } from '@/core/auth/signInRequests';
import { runNetworkConnectivityTest, showNetworkAwareError } from '@/core/device/network';
import { formatPhoneNumberForApi } from '@/core/format/phone';
import { useAppDispatch } from '@/core/store/hooks';
import { updateLoginEmail, updateLoginPhoneNumber } from '@/core/store/slices/loginSlice';
import { useSignInNavigation } from '../useSignInNavigation';

/** Sends a code to where the customer said, and goes on to ask for it. */
export function useSendFirstCode() {
  const { navigate } = useSignInNavigation();
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();

  const orExplain = async (loginType: 'sms' | 'email', send: () => Promise<void>) => {
    try {
      await send();
    } catch {
      void track('LoginErrorModalDisplayed', { loginType });
      await runNetworkConnectivityTest();
      await dispatch(showNetworkAwareError());
    }
  };

  const sendToPhone = (phoneNumber: string, isNewCustomer?: boolean) =>
    orExplain('sms', async () => {
      await startPhonePasswordless(formatPhoneNumberForApi(phoneNumber));
      dispatch(updateLoginPhoneNumber(phoneNumber));
      navigate('CompletePhonePasswordless', { codeSentAt: Date.now(), isNewCustomer });
    });

  const sendToEmail = (email: string) =>
    orExplain('email', async () => {
      await startEmailPasswordless(email);
      dispatch(updateLoginEmail(email));
      navigate('CompleteEmailPasswordless');
    });

  return { sendToPhone, sendToEmail };
}
