import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { selectShowBankingCrossSell } from '@/core/profile/profileFeatureSelectors';
import type { RootState } from '@/core/store/rootReducer';

type Customer = {
  hasChecking: boolean;
  /** The back end would open an account for them. */
  canOpenChecking: boolean;
};

export const mayBeOfferedChecking = ({ hasChecking, canOpenChecking }: Customer): boolean =>
  !hasChecking && canOpenChecking;

/** For places that offer nothing else. */
export const selectMayBeOfferedChecking = (state: RootState): boolean =>
  mayBeOfferedChecking({
    hasChecking: selectIsBankingActiveUser(state),
    canOpenChecking: selectShowBankingCrossSell(state) === true,
  });
