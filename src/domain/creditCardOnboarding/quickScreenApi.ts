import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  CREDIT_CARD_BASE_URL,
  type CreditCardQuickScreenDetails,
  QUICK_SCREEN_PATH,
} from '@/domain/creditCard/endpoints';

export const quickScreenApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getQuickScreenDetails: build.query<
      CreditCardQuickScreenDetails,
      { cc_quickscreen_user_id: string }
    >({
      query: ({ cc_quickscreen_user_id: userId }) =>
        `/${CREDIT_CARD_BASE_URL}${QUICK_SCREEN_PATH.replace(':userId', encodeURIComponent(userId))}`,
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetQuickScreenDetailsQuery } = quickScreenApi;
