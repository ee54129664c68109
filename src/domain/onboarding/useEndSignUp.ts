import { clearPartner } from '@/core/onboarding/onboardingSlice';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch } from '@/core/store/hooks';
import { isIframe } from '@/platform/os';
import { useLeavePartner } from './useLeavePartner';

/**
 * Ends an application that opened an account: in the app, or at the partner's whose page it stands in. What
 * is applied for next doesn't come by that partner.
 */
export function useEndSignUp() {
  const { signIn } = useSessionManager();
  const dispatch = useAppDispatch();
  const leavePartner = useLeavePartner();
  return async () => {
    if (isIframe()) return leavePartner('APPROVED');
    await signIn();
    dispatch(clearPartner());
  };
}
