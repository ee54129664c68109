import {
  ASKED_ONCE,
  AUTHENTICATION_USER_CACHE_TAG,
  BANKING_BASE_URL,
  BANKING_CARDS_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_USER_CACHE_TAG,
  BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG,
  ENROLLMENTS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { readAddresses } from '@/core/forms/address/getPreferredMailingAddress';
import type { RootState } from '@/core/store/rootReducer';
import {
  BANKING_USER_PATHS,
  type BankingUser,
  type BankingUserPhysicalCard,
  type BankingUserPlusStatus,
  type BankingUserRoundups,
  type DebitAFTSendLimits,
  type SendLimit,
} from './endpoints';
import type { BankingUserFeatures } from './featureKeys';

type Args = { userId: string };

const request =
  (path: string) =>
  ({ userId }: Args) =>
    `/${BANKING_BASE_URL}${path.replace(':userId', encodeURIComponent(userId))}`;

/** Each payment takes from what may still be moved. */
const whatIsLeft = [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG] as const;

/** Many screens ask for these beside what they show. */
const extraOptions = { showErrorModal: false };

export const bankingUsersApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingUsersUserId: build.query<BankingUser, Args>({
      query: request(BANKING_USER_PATHS.USER),
      transformResponse: readAddresses<BankingUser>,
      // It tells the username, and whether money ever came in.
      providesTags: [
        BANKING_USER_CACHE_TAG,
        AUTHENTICATION_USER_CACHE_TAG,
        BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
      ],
      extraOptions,
    }),
    getUserUserIdFeatures: build.query<BankingUserFeatures, Args>({
      query: request(BANKING_USER_PATHS.FEATURES),
      // A new checking account brings some.
      providesTags: [ENROLLMENTS_CACHE_TAG],
      extraOptions,
    }),
    getUserUserIdFeaturesLimited: build.query<BankingUserFeatures, Args>({
      query: request(BANKING_USER_PATHS.FEATURES_LIMITED),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
    getBankingUserPlusStatus: build.query<BankingUserPlusStatus, Args>({
      query: request(BANKING_USER_PATHS.PLUS_STATUS),
      extraOptions,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
    getUserDebitOCTSendLimitsV2: build.query<SendLimit, Args>({
      query: request(BANKING_USER_PATHS.DEBIT_OCT_LIMITS),
      providesTags: [BANKING_USER_DEBIT_OCT_LIMITS_CACHE_TAG, ...whatIsLeft],
      extraOptions,
    }),
    getUserDebitAFTSendLimitsV2: build.query<DebitAFTSendLimits, Args>({
      query: request(BANKING_USER_PATHS.DEBIT_AFT_LIMITS),
      providesTags: whatIsLeft,
      extraOptions,
    }),
    getUserACHTransferLimits: build.query<SendLimit, Args>({
      query: request(BANKING_USER_PATHS.ACH_LIMITS),
      providesTags: whatIsLeft,
      extraOptions,
    }),
    getBankingUserRoundups: build.query<BankingUserRoundups, Args>({
      query: request(BANKING_USER_PATHS.ROUND_UPS),
      extraOptions,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
    getBankingUserPhysicalCard: build.query<BankingUserPhysicalCard, Args>({
      query: request(BANKING_USER_PATHS.PHYSICAL_CARD),
      providesTags: [BANKING_CARDS_CACHE_TAG],
      extraOptions,
    }),
  }),
});

export const {
  useGetBankingUsersUserIdQuery,
  useGetUserUserIdFeaturesQuery,
  useLazyGetUserUserIdFeaturesLimitedQuery,
  useGetBankingUserPlusStatusQuery,
  useGetUserDebitOCTSendLimitsV2Query,
  useGetUserDebitAFTSendLimitsV2Query,
  useGetUserACHTransferLimitsQuery,
  useGetBankingUserRoundupsQuery,
  useGetBankingUserPhysicalCardQuery,
} = bankingUsersApi;

export const getBankingUserRoundupsSelect = (state: RootState, userId: string) =>
  bankingUsersApi.endpoints.getBankingUserRoundups.select({ userId })(state).data;
