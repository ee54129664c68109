import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import type { Biller } from './endpoints';

/** The screens say themselves what went wrong, and what it means for the customer's bills. */
const showErrorModal = false;
/** Billers tell of payments, and payments of billers. */
const touches: (typeof BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG)[] = [
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
];

export const billPayApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => {
    const { command, transfer } = bankingCommandsOf(build);
    return {
      /** Those added last come first. */
      getBillers: build.query<Biller[], { userId: string }>({
        query: ({ userId }) => ({
          url: `/${BANKING_BASE_URL}/billers`,
          params: { user_id: userId },
        }),
        extraOptions: { showErrorModal },
        providesTags: touches,
      }),
      billPayCommandAddBiller: command('ADD_BILLER', { showErrorModal, touches }),
      billPayCommandUpdateBiller: command('UPDATE_BILLER', { showErrorModal, touches }),
      billPayCommandRemoveBiller: command('REMOVE_BILLER', { showErrorModal, touches }),
      billPayCommandPayBill: transfer('PAY_BILL', ({ pocket_id }) => [pocket_id]),
    };
  },
});

export const {
  useGetBillersQuery,
  useBillPayCommandAddBillerMutation,
  useBillPayCommandUpdateBillerMutation,
  useBillPayCommandRemoveBillerMutation,
} = billPayApi;
