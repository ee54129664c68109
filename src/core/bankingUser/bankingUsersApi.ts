/*
 * Adds the reads of one customer's banking record, feature switches and plus status to the shared
 * API. Each takes a userId, which request puts into the path. Only the record provides a tag, so
 * invalidating BANKING_USER_CACHE_TAG reads it again and leaves the switches and plus status as
 * they were cached.
 */
import { BANKING_BASE_URL, BANKING_USER_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import {
  BANKING_USER_PATHS,
  type BankingUser,
  type BankingUserFeatures,
  type BankingUserPlusStatus,
} from './endpoints';

type Args = { userId: string };

/**
 * With the id "a/b", "/users/:userId/features" becomes "/users/a%2Fb/features" below the base URL.
 * Encoding also turns "$" into "%24", which keeps replace from taking it for a replacement
 * pattern.
 */
const request =
  (path: string) =>
  ({ userId }: Args) =>
    `/${BANKING_BASE_URL}${path.replace(':userId', encodeURIComponent(userId))}`;

export const bankingUsersApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingUsersUserId: build.query<BankingUser, Args>({
      query: request(BANKING_USER_PATHS.USER),
      providesTags: [BANKING_USER_CACHE_TAG],
    }),
    getUserUserIdFeatures: build.query<BankingUserFeatures, Args>({
      query: request(BANKING_USER_PATHS.FEATURES),
    }),
    getUserUserIdFeaturesLimited: build.query<BankingUserFeatures, Args>({
      query: request(BANKING_USER_PATHS.FEATURES_LIMITED),
      extraOptions: { showErrorModal: false },
    }),
    getBankingUserPlusStatus: build.query<BankingUserPlusStatus, Args>({
      query: request(BANKING_USER_PATHS.PLUS_STATUS),
    }),
  }),
});

export const {
  useGetBankingUsersUserIdQuery,
  useGetUserUserIdFeaturesQuery,
  useLazyGetUserUserIdFeaturesLimitedQuery,
  useGetBankingUserPlusStatusQuery,
} = bankingUsersApi;
