import { useSessionManager } from '@/core/signIn/SessionManager';
import { isIframe } from '@/platform/os';
import { useLeavePartner } from './useLeavePartner';

/** Ends an application that opened an account: in the app, or at the partner's whose page it stands in. */
export function useEndSignUp() {
  const { signIn } = useSessionManager();
  const leavePartner = useLeavePartner();
  return async () => {
    if (isIframe()) return leavePartner('APPROVED');
    await signIn();
  };
}
