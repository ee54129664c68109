import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { startEmailPasswordless } from '@/core/auth/signInRequests';
import { runNetworkConnectivityTest, showNetworkAwareError } from '@/core/device/network';
import { updateTamloGrvPoweredAuthFlow } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch } from '@/core/store/hooks';
import { updateLoginEmail, updateLoginPhoneNumber } from '@/core/store/slices/loginSlice';
import { useStartPhonePasswordless } from './useStartPhonePasswordless';

/** Sends a code to where the customer said. Each function answers whether it went; if not, the customer knows. */
export function useSendFirstCode() {
  const dispatch = useAppDispatch();
  const track = useAnalyticsTrack();
  const startPhonePasswordless = useStartPhonePasswordless();

  const orExplain = async (loginType: 'sms' | 'email', send: () => Promise<void>) => {
    try {
      await send();
      // Whoever begins anew no longer claims the account that they met before.
      dispatch(updateTamloGrvPoweredAuthFlow({ isInFlow: false }));
      return true;
    } catch {
      void track('LoginErrorModalDisplayed', { loginType });
      await runNetworkConnectivityTest();
      await dispatch(showNetworkAwareError());
      return false;
    }
  };

  const sendToPhone = (phoneNumber: string) =>
    orExplain('sms', async () => {
      await startPhonePasswordless({ phoneNumber });
      dispatch(updateLoginPhoneNumber(phoneNumber));
    });

  const sendToEmail = (email: string) =>
    orExplain('email', async () => {
      await startEmailPasswordless(email);
      dispatch(updateLoginEmail(email));
    });

  return { sendToPhone, sendToEmail };
}
