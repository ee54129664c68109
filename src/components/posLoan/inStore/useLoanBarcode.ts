import { useEffect, useEffectEvent, useState } from 'react';
import { isNotFound } from '@/core/api/apiErrorPredicates';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ONBOARDING_WHO_AM_I_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { HALDEN_PAY_LATER_CACHE_TAGS } from '@/core/api/constants/haldenConstants';
import { readChanged } from '@/core/api/readChanged';
import { baseLogger } from '@/core/logger/baseLogger';
import { useAppDispatch } from '@/core/store/hooks';
import { forceUpdateOfAllTransactions } from '@/core/store/slices/appSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useGetPOSLoanVpanStatusQuery } from '@/domain/loans/posLoanApi';
import type { PosLoanBarcode } from '@/domain/posLoan/endpoints';
import { useGetPosLoanBarcodeQuery } from '@/domain/posLoan/posLoanApplicationApi';

const logger = baseLogger.extend('Pos Loan Onboarding');

type ReadOptions = { skip: boolean; refetchOnMountOrArgChange: true; pollingInterval: number };

/** Who knows a loan's barcode. */
type Keeper = {
  /** What the log says once nothing could be learned. */
  unread: { limit: string; barcode: string };
  useRead: (
    loanId: string,
    options: ReadOptions,
  ) => { currentData?: PosLoanBarcode; error?: unknown };
  /** Between two reads while the shopper waits for the code. */
  soon: number;
};

/** For loans that were applied for in a partner's page. */
const LENDER: Keeper = {
  unread: {
    limit: 'Barcode status polling max iteration limit reached',
    barcode: 'Pos Loan barcode status polling timeout before predicate status',
  },
  useRead: (accountId, options) => useGetPosLoanBarcodeQuery({ accountId }, options),
  soon: 2 * ONE_SEC_IN_MS,
};

/** For those that were applied for in the app. */
export const APP: Keeper = {
  unread: {
    limit: 'Vpan status polling max iteration limit reached',
    barcode: 'Pos Loan Vpan status polling timeout before predicate status',
  },
  useRead: (posLoanId, options) => useGetPOSLoanVpanStatusQuery({ posLoanId }, options),
  soon: ONE_SEC_IN_MS,
};

/** How often it is read while the shopper waits, and how long they wait between reads afterwards. */
const READS_WHILE_AWAITED = 60;
const LATER = 20 * ONE_SEC_IN_MS;

/** Home shows the loans that can still pay. One that never has is no longer owed, and what was paid on it is back. */
const CHANGED_AT_THE_END = [
  ONBOARDING_WHO_AM_I_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  ...HALDEN_PAY_LATER_CACHE_TAGS,
] as const;

export type BarcodeOptions = {
  keeper?: Keeper;
  /** A link may name a loan that has no barcode. That of a loan that was just taken is waited for. */
  isFromLink?: boolean;
  /** Whoever comes back to a loan may have other things to do than wait for its barcode. */
  isReturn?: boolean;
  onUsed: () => void;
  /** Nothing could be learned of the barcode. */
  onFailed: (error: unknown) => void;
};

/** A loan's barcode, watched from before it works until the till has taken it, or it has expired. */
export function useLoanBarcode(loanId = '', options: BarcodeOptions) {
  const { keeper = LENDER, isFromLink = false, isReturn = false, onFailed, onUsed } = options;
  const { unread, useRead, soon } = keeper;
  const dispatch = useAppDispatch();
  const [hasWaited, setHasWaited] = useState(false);
  const [pollingInterval, setPollingInterval] = useState(soon);
  const { currentData: barcode, error } = useRead(loanId, {
    skip: !loanId,
    refetchOnMountOrArgChange: true,
    pollingInterval,
  });
  const status = barcode?.status;
  const isMissing = isFromLink && !barcode && isNotFound(error);
  const patience = isMissing ? 0 : READS_WHILE_AWAITED * soon;
  const isOver = status === 'USED' || status === 'EXPIRED';
  const isAwaited = !hasWaited && status !== 'READY' && !isOver;
  const neededInterval = isOver || isMissing ? 0 : isAwaited ? soon : LATER;
  if (pollingInterval !== neededInterval) setPollingInterval(neededInterval);

  const giveUp = useEffectEvent(() => {
    setHasWaited(true);
    if (barcode) return;
    if (!isMissing) {
      logger.error(unread.limit, {
        pollingInterval: soon,
        pollingMaxIteration: READS_WHILE_AWAITED,
        totalSecs: patience / ONE_SEC_IN_MS,
      });
      logger.error(unread.barcode, { error, posLoanId: loanId });
    }
    onFailed(error);
  });
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => giveUp(), patience);
    return () => clearTimeout(timer);
  }, [isAwaited, patience]);

  const tell = useEffectEvent(onUsed);
  useEffect(() => {
    if (status === 'USED') tell();
  }, [status]);
  useEffect(() => {
    const mark = () => void dispatch(forceUpdateOfAllTransactions());
    if (isOver) void readChanged(dispatch, CHANGED_AT_THE_END, { mark });
  }, [isOver, dispatch]);

  const isHeld = !isReturn || (!barcode && !error);
  return {
    // One that was spent, or doesn't work yet, would promise money that can't be had.
    barcode: status === 'READY' ? barcode : undefined,
    isExpired: status === 'EXPIRED',
    isLoading: (isAwaited && isHeld) || status === 'USED',
  };
}
