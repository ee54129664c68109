import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { delay } from '@/core/time/delay';
import { cashBarcodeApi } from '@/domain/banking/cashBarcodeApi';
import type { CashBarcode } from '@/domain/banking/endpoints';

export const LOOK_EVERY_MS = 2000;
/** Nobody can scan a barcode that isn't shown any more, but a register takes its time. */
const LOOKS_AFTER_LEAVING = 30;

/** Gives the barcode once it is used, and nothing if it isn't, or another customer has signed in. */
export async function awaitCashier(
  { dispatch, getState }: Pick<AppStore, 'dispatch' | 'getState'>,
  barcodeId: string,
): Promise<CashBarcode | undefined> {
  const userId = selectUserId(getState());
  const look = cashBarcodeApi.endpoints.getCashBarcode.initiate(
    { userId, barcodeId },
    { subscribe: false, forceRefetch: true },
  );
  for (let looks = 0; looks < LOOKS_AFTER_LEAVING; looks += 1) {
    await delay(LOOK_EVERY_MS);
    if (selectUserId(getState()) !== userId) return undefined;
    const { data } = await dispatch(look);
    if (data?.status === 'USED') return data;
    if (data?.status === 'EXPIRED') return undefined;
  }
  return undefined;
}
