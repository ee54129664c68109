import { CONSTANTS_BASE_URL } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import type { RootState } from '@/core/store/rootReducer';
import type { SharedConstants } from './SharedConstants';

const constantsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getConstants: build.query<SharedConstants, void>({ query: () => CONSTANTS_BASE_URL }),
  }),
});

export const { useGetConstantsQuery } = constantsApi;
export const getSharedConstantsSelect = constantsApi.endpoints.getConstants.select();

/** Dollars. */
export const selectLoanLateFeeConstant = (state: RootState) =>
  getSharedConstantsSelect(state).data?.pos_loan?.late_fee;
