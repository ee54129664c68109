/*
 * Adds the endpoints for cash barcodes to the shared vantuApi: commands that create a barcode for
 * cash in or cash out, a query that reads one barcode by its id, and one for the limits on cash
 * out. The same extraOptions go to all four, so a failure has to be shown by the screen that
 * asked.
 */
import {
  ASKED_ONCE,
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { bankingCommandsOf } from './commands/bankingCommandsOf';
import type { CashBarcode, CashOutLimits } from './endpoints';

/** Cash in and out at stores. The screens say themselves what went wrong, and offer another try. */
const extraOptions = { showErrorModal: false };

export const cashBarcodeApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  // A function with a body, since the command helper has to be made from this very build before
  // the endpoints can use it.
  endpoints(build) {
    const { command } = bankingCommandsOf(build);
    return {
      bankingCommandCreateCashInBarcode: command('CREATE_CASH_IN_BARCODE', extraOptions),
      bankingCommandCreateCashOutBarcode: command('CREATE_CASH_OUT_BARCODE', extraOptions),
      getCashBarcode: build.query<CashBarcode, { userId: string; barcodeId: string }>({
        query: ({ userId, barcodeId }) => ({
          url: `/${BANKING_BASE_URL}/cash-barcodes/${encodeURIComponent(barcodeId)}`,
          params: { user_id: userId },
        }),
        extraOptions,
        providesTags: ASKED_ONCE,
      }),
      getCashOutLimits: build.query<CashOutLimits, { userId: string }>({
        // The limits carry the tag of pockets and transactions, so they are read again when that
        // tag is invalidated while a screen uses them.
        query: ({ userId }) =>
          `/${BANKING_BASE_URL}/users/${encodeURIComponent(userId)}/limits/barcode-cash-out`,
        extraOptions,
        providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      }),
    };
  },
});

/**
 * The toolkit derives these names from the endpoints' names, so renaming an endpoint renames its
 * hook.
 */
export const {
  useBankingCommandCreateCashInBarcodeMutation,
  useBankingCommandCreateCashOutBarcodeMutation,
  useGetCashBarcodeQuery,
  useGetCashOutLimitsQuery,
} = cashBarcodeApi;
