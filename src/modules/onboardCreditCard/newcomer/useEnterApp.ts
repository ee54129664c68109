import { useSessionManager } from '@/core/signIn/SessionManager';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { isIframe } from '@/platform/os';

/** Ends an application that brought the card: in the app, or at the partner's whose page it stands in. */
export function useEnterApp() {
  const { signIn } = useSessionManager();
  const leavePartner = useLeavePartner();
  return async () => (isIframe() ? leavePartner('APPROVED') : signIn());
}
