import { readEnrollmentsForSignIn } from '@/core/enrollments/enrollmentQueries';
import { holdsOnly } from '@/core/enrollments/enrollmentRules';
import type { Session } from '@/core/session/types';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useOpenFoundAccount } from '@/domain/onboarding/signUp/useOpenFoundAccount';
import { useSignInNavigation } from './useSignInNavigation';

/** Lets a customer into the app, unless all that they have is a loan that only the website shows. */
export function useLetCustomerIn({ wasSigningUp = false }) {
  const { signIn } = useSessionManager();
  const openFoundAccount = useOpenFoundAccount();
  const { replace } = useSignInNavigation();
  return async (session: Session): Promise<void> => {
    const enrollments = await readEnrollmentsForSignIn(session);
    if (holdsOnly(['vantu_legacy_loan'], enrollments)) replace('LegacyLoanUser');
    else if (wasSigningUp) await openFoundAccount();
    else await signIn();
  };
}
