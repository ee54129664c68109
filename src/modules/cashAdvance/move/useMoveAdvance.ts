import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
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
import { useSuccessModal } from '@/core/dialogs/useSuccessModal';
import { useLoader } from '@/core/loader/useLoader';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppStore } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { delay } from '@/core/time/delay';
import { createMovementDesk, type Movement } from './createMovementDesk';
import { explainMovementError } from './explainMovementError';

const logger = new EnhancedLogger({ namespace: 'CashAdvance', teamTag: 'CORE_APP' });

/** Says what has moved. */
type Notice = { header: string; subheader: string };

/** Moves money between an advance and a pocket under the loader, tells how it ended, and leaves. */
export function useMoveAdvance({ leave }: { leave: () => void }) {
  const store = useAppStore();
  const toast = useToast();
  const { show: showCheckmark } = useSuccessModal();
  const [moveOnce] = useState(() => createMovementDesk(store));
  const [progress, setProgress] = useState<'idle' | 'moving' | 'checking' | 'moved'>('idle');
  // Known at once, where a second press comes before the screen is drawn anew.
  const isTaken = useRef(false);
  const isMoving = progress === 'moving' || progress === 'checking';
  const text = progress === 'checking' ? 'cashAdvanceCheckingText' : 'cashAdvanceMovingText';
  useLoader({ isLoading: isMoving, loadingText: { title: templateTs1(text) }, skipDelay: true });
  usePreventRemove(isMoving, () => {});

  // The screen can't be left before it has been drawn as no longer moving.
  const finish = useEffectEvent(() => {
    showCheckmark({ product: 'Cash' });
    requestAnimationFrame(leave);
  });
  useEffect(() => {
    if (progress === 'moved') finish();
  }, [progress]);

  async function move(movement: Movement, notice: Notice) {
    if (isTaken.current) return;
    isTaken.current = true;
    setProgress('moving');
    try {
      await moveOnce(movement, () => setProgress('checking'));
      toast.show({ ...notice, product: 'Cash' });
      setProgress('moved');
    } catch (error) {
      logger.error(`Unable to complete the ${movement.kind}`, { error });
      store.dispatch(showErrorModal(explainMovementError(error)));
      isTaken.current = false;
      setProgress('idle');
    }
    void refresh(store.dispatch, movement.pocket.id);
  }
  return { isMoving, move };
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
