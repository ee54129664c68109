import { CONSTANTS_BASE_URL } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import type { SharedConstants } from './SharedConstants';

const constantsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getConstants: build.query<SharedConstants, void>({ query: () => CONSTANTS_BASE_URL }),
  }),
});

export const { useGetConstantsQuery } = constantsApi;
export const getSharedConstantsSelect = constantsApi.endpoints.getConstants.select();
