import type { RootState } from '@/core/store/rootReducer';
import { selectUserIdOrNull } from '@/core/store/slices/userSlice';
import { WhoAmIStatus } from './endpoints';
import {
  hasDepositAccountAppAccess,
  hasLoanAccountAppAccess,
  hasWalletAccountAppAccess,
} from './isUserOnboarding';
import { getWhoAmISelect } from './whoAmIApi';

/** Each gives nothing when the record, or what it reads of it, isn't there. */
export const selectWhoAmIWithUserId = (userId: string | null) => (state: RootState) =>
  userId ? getWhoAmISelect(state, { user_id: userId }) : undefined;

export const selectWhoAmI = (state: RootState) =>
  selectWhoAmIWithUserId(selectUserIdOrNull(state))(state);

export const selectIsWalletOnlyUserFromWhoAmIWithUserId =
  (userId: string) =>
  (state: RootState): boolean | undefined => {
    const whoAmI = selectWhoAmIWithUserId(userId)(state);
    return (
      whoAmI &&
      hasWalletAccountAppAccess(whoAmI) &&
      !hasDepositAccountAppAccess(whoAmI) &&
      !hasLoanAccountAppAccess(whoAmI)
    );
  };

const selectProducts = (state: RootState) => selectWhoAmI(state)?.products;

export const selectWhoAmIDDAApplicationId = (state: RootState) =>
  selectProducts(state)?.demand_deposit_accounts?.application_id;
export const selectWhoAmIDDAStatus = (state: RootState) =>
  selectProducts(state)?.demand_deposit_accounts?.status;
export const selectIsWhoAmIDDAStatusDenied = (state: RootState) =>
  selectWhoAmIDDAStatus(state) === WhoAmIStatus.Denied;
export const selectIsWhoAmIDDAOnboardingComplete = (state: RootState) =>
  selectWhoAmIDDAStatus(state) === WhoAmIStatus.OnboardingComplete;

export const selectWhoAmIPOSLoan = (state: RootState) => selectProducts(state)?.pos_loan;
export const selectWhoAmIActivePOSLoan = (state: RootState) =>
  selectWhoAmIPOSLoan(state)?.active_applications?.[0];
export const selectWhoAmIMostRecentInactivePOSLoan = (state: RootState) =>
  selectWhoAmIPOSLoan(state)?.most_recent_application;

export const selectWhoAmIProductChannel = (state: RootState) =>
  selectProducts(state)?.vantu_wallet?.channel;
