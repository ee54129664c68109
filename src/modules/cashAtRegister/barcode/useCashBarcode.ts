import { skipToken } from '@reduxjs/toolkit/query/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { isNotSent, isReplyLost } from '@/core/api/lostReply';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useBankingCommandCreateCashInBarcodeMutation,
  useBankingCommandCreateCashOutBarcodeMutation,
  useGetCashBarcodeQuery,
} from '@/domain/banking/cashBarcodeApi';
import type { CashBarcode } from '@/domain/banking/endpoints';
import { awaitCashier } from './awaitCashier';

const LOOK_EVERY_MS = 2000;

export type BarcodeProblemKind = 'expired' | 'refused' | 'failed';

type Options = {
  pocketId?: string;
  /** Dollars to take out; without them cash is paid in. */
  amount?: number;
  /** A cashier has scanned the barcode, and the cash has changed hands. */
  onUsed: (barcode: CashBarcode) => void;
  /** The same, but the customer has left the page meanwhile. */
  onUsedLater: (barcode: CashBarcode) => void;
};

/** Gets a barcode for the pocket, and watches it until it is used or has expired. */
export function useCashBarcode({ pocketId, amount, onUsed, onUsedLater }: Options) {
  const store = useAppStore();
  const userId = useAppSelector(selectUserId);
  const [createForCashIn, cashIn] = useBankingCommandCreateCashInBarcodeMutation();
  const [createForCashOut, cashOut] = useBankingCommandCreateCashOutBarcodeMutation();
  const { data: created, error, isLoading } = amount === undefined ? cashIn : cashOut;

  function renew() {
    if (!pocketId) return;
    if (amount === undefined) void createForCashIn({ pocket_id: pocketId });
    else void createForCashOut({ pocket_id: pocketId, amount });
  }
  const start = useEffectEvent(renew);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each pocket has a barcode of its own
  useEffect(() => start(), [pocketId]);

  const [isWatched, setIsWatched] = useState(true);
  const { currentData: watched } = useGetCashBarcodeQuery(
    created ? { userId, barcodeId: created.barcode_id } : skipToken,
    { pollingInterval: isWatched ? LOOK_EVERY_MS : 0 },
  );
  const barcode = watched ?? created;
  const isOver = barcode !== undefined && barcode.status !== 'OPEN';
  if (isWatched === isOver) setIsWatched(!isOver);
  const tell = useEffectEvent(() => barcode && onUsed(barcode));
  const isUsed = barcode?.status === 'USED';
  useEffect(() => {
    if (isUsed) tell();
  }, [isUsed]);

  const watchOn = useEffectEvent(async () => {
    if (barcode?.status !== 'OPEN') return;
    const used = await awaitCashier(store, barcode.barcode_id);
    if (used) onUsedLater(used);
  });
  useEffect(() => () => void watchOn(), []);

  const problem: BarcodeProblemKind | undefined =
    barcode?.status === 'EXPIRED' ? 'expired' : explain(error, amount);
  return {
    barcode: barcode?.status === 'OPEN' ? barcode.barcode : '',
    isLoading: isLoading || isUsed || (!created && !error),
    problem,
    renew,
  };
}

/** Another try with an amount that was refused would be refused too. */
function explain(error: unknown, amount?: number): BarcodeProblemKind | undefined {
  if (error === undefined) return undefined;
  const isRefused = !isNotSent(error) && !isReplyLost(error, { isRepeat: true });
  return isRefused && amount !== undefined ? 'refused' : 'failed';
}
