import { holdsOnly } from '@/core/enrollments/enrollmentRules';
import type { Session } from '@/core/session/types';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useSignInNavigation } from './useSignInNavigation';

/** Lets a customer into the app, unless all that they have is a loan that only the website shows. */
export function useOpenAccount() {
  const { signIn } = useSessionManager();
  const { replace } = useSignInNavigation();
  return async ({ enrollments }: Session): Promise<void> => {
    if (holdsOnly(['vantu_legacy_loan'], enrollments)) replace('LegacyLoanUser');
    else await signIn();
  };
}
