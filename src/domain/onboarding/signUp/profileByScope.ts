import {
  useGetProfileUserOnboardingQuery,
  useGetProfileUserQuery,
  useLazyGetProfileUserOnboardingQuery,
  useLazyGetProfileUserQuery,
} from '@/core/profile/profileQueries';
import type { ProfileUser } from '@/core/profile/types';
import { hasScope, SCOPES } from '@/core/session/claims';
import { getSession } from '@/core/session/getSession';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';

/** Whether the held session may do what a scope stands for. */
export const selectHasScope =
  (scope: string) =>
  (state: RootState): boolean =>
    hasScope(scope, state.session.session?.token.scope);

const selectIsAccountReady = selectHasScope(SCOPES.ACCOUNT_READY);

/** The query that the customer's token opens: the account's profile, or onboarding's copy of it. */
export const useSelectGetProfileUserQueryBasedOnScope = () =>
  useAppSelector(selectIsAccountReady) ? useGetProfileUserQuery : useGetProfileUserOnboardingQuery;

export function useGetProfileUser({ skip = false }: { skip?: boolean } = {}) {
  const isAccountReady = useAppSelector(selectIsAccountReady);
  const ofAccount = useGetProfileUserQuery(undefined, { skip: skip || !isAccountReady });
  const ofOnboarding = useGetProfileUserOnboardingQuery(undefined, {
    skip: skip || isAccountReady,
  });
  return isAccountReady ? ofAccount : ofOnboarding;
}

/**
 * Reads the profile anew, with a session that holds at that moment; or, where only what the customer has just answered can have
 * changed, takes the copy that has it already. The back end may show that later.
 */
export function useLazyGetProfileUser() {
  const [getOfAccount] = useLazyGetProfileUserQuery();
  const [getOfOnboarding] = useLazyGetProfileUserOnboardingQuery();
  return async ({ hasAnswers = false } = {}): Promise<ProfileUser> => {
    const session = await getSession();
    const get = hasScope(SCOPES.ACCOUNT_READY, session?.token.scope)
      ? getOfAccount
      : getOfOnboarding;
    return get(undefined, hasAnswers).unwrap();
  };
}
