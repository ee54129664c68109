import { useEffect } from 'react';
import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_WALLET_PAYMENTS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { setForceRefreshFlagTrue } from '@/core/api/invalidateTags';
import { usePolling } from '@/core/polling/usePolling';
import type { AppStore } from '@/core/store/createStore';
import { useAppSelector, useAppStore } from '@/core/store/hooks';
import { readAnew } from '@/core/store/readAnew';
import { selectUserId } from '@/core/store/slices/userSlice';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { useGetPaymentSessionQuery } from '@/domain/wallet/haldenPaymentsApi';
import { selectTamloSessionId, updateTamloStatus } from '@/domain/wallet/tamloSlice';
import { getSessionEnd } from './paymentSession';

/** Five minutes: there may be a lot left to scan, or a car to fill. */
const MOST_READS = 300;

/** Asks how the payment at the register goes until it has ended, or has been silent for too long. */
export function usePollTamloSession() {
  const store = useAppStore();
  const session_id = useAppSelector(selectTamloSessionId) ?? '';
  const { currentData, hasReachedPollingMax } = usePolling({
    poll: session_id !== '',
    query: useGetPaymentSessionQuery,
    args: { session_id },
    pollingInterval: ONE_SEC_IN_MS,
    pollingMaxIteration: MOST_READS,
    // A bad connection says nothing of the payment.
    continuePollingIfError: true,
  });
  const end = getSessionEnd(currentData) ?? (hasReachedPollingMax ? 'TIMED_OUT' : undefined);
  useEffect(() => {
    if (!end) return;
    if (end === 'SUCCESS') showPaid(store);
    store.dispatch(updateTamloStatus(end));
  }, [end, store]);
}

/** The register has just taken the money, from whichever card. */
function showPaid({ dispatch, getState }: AppStore) {
  const checking = selectDefaultSpendPocket(selectUserId(getState()))(getState());
  setForceRefreshFlagTrue({ dispatch, pocketIdArray: checking && [checking.pocket_id] });
  dispatch(
    readAnew([
      HALDEN_WALLET_PAYMENTS_CACHE_TAG,
      BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
      HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
    ]),
  );
}
