import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import {
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  TRANSFER_POST_CREATE_DELAY_MS,
} from '@/core/api/constants/generalConstants';
import { HALDEN_CASH_ADVANCE_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import {
  invalidateHaldenTags,
  invalidateTags,
  setForceRefreshFlagTrue,
} from '@/core/api/invalidateTags';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppStore } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { delay } from '@/core/time/delay';
import { usePaymentUnderWay } from '@/domain/transfers/execution/usePaymentUnderWay';
import { createMovementDesk, type Movement } from './createMovementDesk';
import { explainMovementError } from './explainMovementError';

const logger = new EnhancedLogger({ namespace: 'CashAdvance', teamTag: 'CORE_APP' });

interface Options {
  /** Made when the screen was opened. */
  idempotencyKey: string;
  leave: () => void;
}

/** Moves money between an advance and a pocket, and leaves for the page that shows what is owed. */
export function useMoveAdvance({ idempotencyKey, leave }: Options) {
  const store = useAppStore();
  const toast = useToast();
  const [moveOnce] = useState(() => createMovementDesk(store, idempotencyKey));
  const { make, isBusy, isMade } = usePaymentUnderWay({
    sendingText: templateTs1('cashAdvanceMovingText'),
    checkingText: templateTs1('cashAdvanceCheckingText'),
    explain: explainMovementError,
    logger,
    failure: 'Unable to move money of an advance',
    leave,
  });

  const move = (movement: Movement, notice: string) =>
    make(async (onReplyLost) => {
      try {
        await moveOnce(movement, onReplyLost);
        // In one line, which leaves what is owed in sight.
        toast.show({ header: notice, product: 'Cash' });
      } finally {
        void refresh(store.dispatch, movement.pocket.id);
      }
    });
  return { isMoving: isBusy || isMade, move };
}

/** Both sides are read anew: at once, and when the back end has surely posted what moved. */
async function refresh(dispatch: AppDispatch, pocketId: string) {
  for (const pause of [0, TRANSFER_POST_CREATE_DELAY_MS]) {
    await delay(pause);
    setForceRefreshFlagTrue({ dispatch, pocketIdArray: [pocketId] });
    invalidateTags(dispatch, [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG]);
    invalidateHaldenTags(dispatch, [HALDEN_CASH_ADVANCE_CACHE_TAG]);
  }
}
