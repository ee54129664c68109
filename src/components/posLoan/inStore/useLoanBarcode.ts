import { useEffect, useEffectEvent, useState } from 'react';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import {
  posLoanApplicationApi,
  useGetPosLoanBarcodeQuery,
} from '@/domain/posLoan/posLoanApplicationApi';
import { posLoanOnboardingLogger as logger } from '@/domain/posLoan/posLoanOnboardingLogger';

/** While the shopper waits for the code, and while the till takes it. */
const SOON = 2 * ONE_SEC_IN_MS;
const LATER = 20 * ONE_SEC_IN_MS;
const PATIENCE = 60 * SOON;

type Outcomes = {
  onUsed: () => void;
  /** Nothing could be learned of the barcode. */
  onFailed: (error: unknown) => void;
};

/** A loan's barcode, watched from before it works until the till has taken it, or it has expired. */
export function useLoanBarcode(accountId = '', outcomes: Outcomes) {
  const [hasWaited, setHasWaited] = useState(false);
  const key = { accountId };
  const { useQueryState } = posLoanApplicationApi.endpoints.getPosLoanBarcode;
  const status = useQueryState(key).currentData?.status;
  const isOver = status === 'USED' || status === 'EXPIRED';
  const isAwaited = !hasWaited && status !== 'READY' && !isOver;
  const { currentData: barcode, error } = useGetPosLoanBarcodeQuery(key, {
    skip: !accountId,
    refetchOnMountOrArgChange: true,
    pollingInterval: isOver ? 0 : isAwaited ? SOON : LATER,
  });

  const giveUp = useEffectEvent(() => {
    setHasWaited(true);
    if (barcode) return;
    logger.error('Barcode status polling max iteration limit reached', {
      pollingInterval: SOON,
      pollingMaxIteration: PATIENCE / SOON,
      totalSecs: PATIENCE / ONE_SEC_IN_MS,
    });
    outcomes.onFailed(error);
  });
  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => giveUp(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isAwaited]);

  const tell = useEffectEvent(outcomes.onUsed);
  useEffect(() => {
    if (status === 'USED') tell();
  }, [status]);

  return {
    // One that was spent, or doesn't work yet, would promise money that can't be had.
    barcode: status === 'READY' ? barcode : undefined,
    isExpired: status === 'EXPIRED',
    isLoading: isAwaited || status === 'USED',
  };
}
