import { useNavigation } from '@react-navigation/native';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { sendEvent } from '@/core/links/sendEvent';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { isIframe } from '@/platform/os';

/** Ends an application that brought the card: in the app, or at the partner's whose page it stands in. */
export function useEnterApp() {
  const navigation = useNavigation();
  const { signIn, signOut } = useSessionManager();
  return async () => {
    if (!isIframe()) return signIn();
    sendEvent({ type: 'APPROVED' });
    // The next customer may use the same browser, and the partner's page may keep this one.
    await signOut();
    popStackAndReturnToWelcomePage(navigation);
  };
}
