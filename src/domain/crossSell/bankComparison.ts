import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { BANK_COMPARISON_BASE_URL } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import type { BankComparison, ComparedBank } from './endpoints';

const bankComparisonApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankComparison: build.query<BankComparison, void>({
      query: () => BANK_COMPARISON_BASE_URL,
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useGetBankComparisonQuery } = bankComparisonApi;

const MOST_BANKS = 3;

/** Ours first, and without the banks that can't be compared in every point. */
export function getComparedBanks({ features = [], banks = [] }: BankComparison): ComparedBank[] {
  const comparable = banks.filter(({ values }) => values?.length === features.length);
  const ours = comparable.filter(({ is_ours }) => is_ours);
  const others = comparable.filter(({ is_ours }) => !is_ours);
  return [...ours, ...others].slice(0, MOST_BANKS);
}
