import { ASKED_ONCE, BANKING_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { BankingFee, ServiceWithFee } from './endpoints';

type Args = { userId: string; service: ServiceWithFee };

export const bankingFeesApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingFee: build.query<BankingFee, Args>({
      query: ({ userId, service }) =>
        `/${BANKING_BASE_URL}/users/${encodeURIComponent(userId)}/fees/${service}`,
      // Whoever asks for the customer's consent says that the fee is missing, and offers another try.
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const { useGetBankingFeeQuery } = bankingFeesApi;
