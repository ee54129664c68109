import type { RootState } from '@/core/store/rootReducer';
import { profileQueries } from './profileQueries';

const selectAccountCopy = profileQueries.endpoints.getProfileUser.select();
const selectOnboardingCopy = profileQueries.endpoints.getProfileUserOnboarding.select();

/** The cached copy of the profile once the account is ready. */
export const getProfileUserSelect = (state: RootState) => selectAccountCopy(state).data;

/** The cached copy during onboarding. */
export const getProfileUserOnboardingQuerySelect = (state: RootState) =>
  selectOnboardingCopy(state).data;
