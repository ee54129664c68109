import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import { isSamePlace } from '@/core/forms/address/isSamePlace';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { bankingCommandsOf } from '@/domain/banking/commands/bankingCommandsOf';
import type { Biller, BillerDetails } from './endpoints';
import '@/domain/banking/commands/strings';

/** Billers tell of payments, and payments of billers. */
const touches: (typeof BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG)[] = [
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
];
const thing = () => templateTs1('commandThingBillers');

function readBillers(store: ApiStore): Promise<Biller[]> {
  const userId = selectUserId(store.getState());
  return readNow(store, billPayApi.endpoints.getBillers, { userId });
}

const isSame = (one: BillerDetails, other: BillerDetails) =>
  one.name === other.name && one.account_number === other.account_number;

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
        transformResponse: toList,
        // The screens say themselves what went wrong, and what it means for the customer's bills.
        extraOptions: { showErrorModal: false },
        providesTags: touches,
      }),
      billPayCommandAddBiller: command('ADD_BILLER', {
        touches,
        // The form tells what may be wrong with the details.
        showErrorModal: false,
        isDone: async (added, store) => {
          const biller = (await readBillers(store)).find((one) => isSame(one, added));
          return biller !== undefined && { reply: { biller_id: biller.biller_id } };
        },
      }),
      billPayCommandUpdateBiller: command('UPDATE_BILLER', {
        touches,
        showErrorModal: false,
        isDone: async (changed, store) =>
          (await readBillers(store)).some(
            (one) =>
              one.biller_id === changed.biller_id &&
              isSame(one, changed) &&
              one.phone_number === changed.phone_number &&
              (changed.address ? isSamePlace(one.address, changed.address) : !one.address),
          ),
      }),
      billPayCommandRemoveBiller: command('REMOVE_BILLER', {
        touches,
        thing,
        isDone: async ({ biller_id }, store) =>
          (await readBillers(store)).every((one) => one.biller_id !== biller_id),
      }),
      billPayCommandPayBill: transfer('PAY_BILL'),
    };
  },
});

export const {
  useGetBillersQuery,
  useBillPayCommandAddBillerMutation,
  useBillPayCommandUpdateBillerMutation,
  useBillPayCommandRemoveBillerMutation,
} = billPayApi;
