import { useNavigation } from '@react-navigation/native';
import { HOME_LANDING, landOn } from '@/core/navigation/landOn';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { getSession } from '@/core/session/getSession';
import { openAppAsAnother } from '@/core/signIn/openAppAsAnother';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch } from '@/core/store/hooks';

/** Gives a function that lets the customer into the account that they got back. */
export function useOpenRecoveredAccount() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { signIn, isSessionActive } = useSessionManager();

  return async (): Promise<void> => {
    const session = await getSession();
    // What the app shows still belongs to the customer who applied in it.
    if (isSessionActive && session) openAppAsAnother(session);
    else dispatch(clearOnboardingState());
    await signIn();
    if (isSessionActive) landOn(navigation, HOME_LANDING);
  };
}
