import { POS_LOAN_BASE_URL } from '@/core/api/constants/haldenConstants';
import {
  HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG,
  HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
} from '@/core/api/constants/haldenPayLaterTags';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { type LoansAccountSummary, PAY_LATER_PATHS, type PurchasePower } from './endpoints';

type Account = { accountId: string };

const urlOf = (path: string, { accountId }: Account) =>
  `/${POS_LOAN_BASE_URL}${path.replace(':accountId', encodeURIComponent(accountId))}`;

/** Who shows the figures says what can't be shown. */
const extraOptions = { showErrorModal: false };

export const payLaterApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getLoansAccountSummary: build.query<LoansAccountSummary, Account>({
      query: (account) => urlOf(PAY_LATER_PATHS.ACCOUNT_SUMMARY, account),
      providesTags: [HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG],
      extraOptions,
    }),
    getPurchasePower: build.query<PurchasePower, Account>({
      query: (account) => urlOf(PAY_LATER_PATHS.PURCHASE_POWER, account),
      providesTags: [HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG],
      extraOptions,
    }),
  }),
});

export const { useGetLoansAccountSummaryQuery, useGetPurchasePowerQuery } = payLaterApi;
