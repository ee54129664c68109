import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from './bankingUsersApi';

/** The cached record of the signed-in customer; nothing while there is none. */
export const selectBankingUserV2 = (state: RootState) =>
  bankingUsersApi.endpoints.getBankingUsersUserId.select({ userId: selectUserId(state) })(state)
    .data;

export const selectBankingUserPartner = (state: RootState) => selectBankingUserV2(state)?.partner;

export const selectIsBankingLiteUser = (state: RootState) =>
  selectBankingUserV2(state)?.role === 'BANKING_LITE';

/** The switches of the signed-in customer's account; nothing while they aren't known. */
const selectUserFeatures = (state: RootState) =>
  bankingUsersApi.endpoints.getUserUserIdFeatures.select({ userId: selectUserId(state) })(state)
    .data;

export const selectBankingFeatureUserIsRestricted = (state: RootState) =>
  selectUserFeatures(state)?.user_is_restricted === 'AVAILABLE';
