import { lookOn } from '@/core/polling/lookOn';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { cashBarcodeApi } from '@/domain/banking/cashBarcodeApi';
import type { CashBarcode } from '@/domain/banking/endpoints';

/** Gives the barcode once it is used, and nothing if it isn't. */
export async function awaitCashier(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  barcodeId: string,
): Promise<CashBarcode | undefined> {
  const look = cashBarcodeApi.endpoints.getCashBarcode.initiate(
    { userId: selectUserId(getState()), barcodeId },
    { subscribe: false, forceRefetch: true },
  );
  const barcode = await lookOn({ getState }, () => dispatch(look), {
    hasEnded: ({ status }) => status !== 'OPEN',
    // Nobody can scan a barcode that isn't shown any more, but a register takes its time.
    minutes: 1,
  });
  return barcode?.status === 'USED' ? barcode : undefined;
}
