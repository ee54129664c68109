import { selectApplicationLeadId } from '@/core/onboarding/onboardingSelectors';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useLazySelector } from '@/core/store/hooks';
import { useReplaceScreen } from './useReplaceScreen';

/**
 * Gives a function that lets whoever signed up into the account that they turned out to have. A partner
 * who sent them is told of it on the way.
 */
export function useOpenFoundAccount() {
  const { signIn } = useSessionManager();
  const replaceScreen = useReplaceScreen();
  const getLeadId = useLazySelector(selectApplicationLeadId);
  return async () => {
    if (getLeadId()) replaceScreen('Onboarding', { screen: 'ExistingAccountLinked' });
    else await signIn();
  };
}
