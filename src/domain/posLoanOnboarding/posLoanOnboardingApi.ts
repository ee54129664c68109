import { POS_LOAN_BASE_URL } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { POS_LOAN_ONBOARDING_PATHS, type PosLoanFeatures } from '@/domain/payLater/endpoints';

export const { useGetPosLoanFeaturesQuery } = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getPosLoanFeatures: build.query<PosLoanFeatures, { userId: string }>({
      query: ({ userId }) => ({
        url: `/${POS_LOAN_BASE_URL}${POS_LOAN_ONBOARDING_PATHS.FEATURES}`,
        params: { user_id: userId },
      }),
      // They are loaded ahead, before the customer has asked for anything.
      extraOptions: { showErrorModal: false },
    }),
  }),
});
