import { selectApplicationLeadId } from '@/core/onboarding/onboardingSelectors';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useLazySelector } from '@/core/store/hooks';
import { isIframe } from '@/platform/os';
import { useExitOnboarding } from '../useExitOnboarding';
import { useReplaceScreen } from './useReplaceScreen';

/**
 * Gives a function that lets whoever signed up into the account that they turned out to have. A partner
 * who sent them is told of it on the way, and one whose page shows the app goes on by itself.
 */
export function useOpenFoundAccount() {
  const { signIn } = useSessionManager();
  const replaceScreen = useReplaceScreen();
  const { exitOnboarding } = useExitOnboarding();
  const getLeadId = useLazySelector(selectApplicationLeadId);
  return async () => {
    if (getLeadId()) replaceScreen('Onboarding', { screen: 'ExistingAccountLinked' });
    else if (isIframe()) exitOnboarding({ manualStatus: 'EXISTING_USER' });
    else await signIn();
  };
}
