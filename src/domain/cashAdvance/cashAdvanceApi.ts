import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  CASH_ADVANCE_HALDEN_BASE_API_URL,
  CASH_ADVANCE_PATHS,
  type CashAdvanceAccount,
} from './endpoints';

const accountPath = (id: string) =>
  CASH_ADVANCE_PATHS.ACCOUNT.replace(':accountId', encodeURIComponent(id));

const cashAdvanceApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCashAdvanceAccount: build.query<CashAdvanceAccount, { cash_advance_account_id: string }>({
      query: ({ cash_advance_account_id }) =>
        `/${CASH_ADVANCE_HALDEN_BASE_API_URL}${accountPath(cash_advance_account_id)}`,
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetCashAdvanceAccountQuery, useLazyGetCashAdvanceAccountQuery } = cashAdvanceApi;
