import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import type { Biller } from './endpoints';

export const billPayApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Those added last come first. */
    getBillers: build.query<Biller[], { userId: string }>({
      query: ({ userId }) => ({
        url: `/${BANKING_BASE_URL}/billers`,
        params: { user_id: userId },
      }),
      extraOptions: { showErrorModal: false },
      // They tell of payments.
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
    billPayCommandAddBiller: bankingCommandsOf(build).command('ADD_BILLER'),
    // Whoever pays tells the customer what became of it.
    billPayCommandPayBill: bankingCommandsOf(build).transfer('PAY_BILL', {
      showErrorModal: false,
    }),
  }),
});

export const { useGetBillersQuery, useBillPayCommandAddBillerMutation } = billPayApi;
