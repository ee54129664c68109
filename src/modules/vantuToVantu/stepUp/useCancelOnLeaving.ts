import { useEffect, useEffectEvent } from 'react';
import { useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { HeldPayment } from '../send/Payment';
import { refreshAfterPayment } from '../send/refreshAfterPayment';
import { cancelHeldPayment } from './cancelHeldPayment';

/** Digits and codes can only be typed on this screen, so no money stays set aside once it is gone. */
export function useCancelOnLeaving(held: HeldPayment | undefined) {
  const { dispatch, getState } = useAppStore();
  const cancel = useEffectEvent(async () => {
    if (!held || held.stepUpVerificationType === 'SMS') return;
    // After signing out it is left to run out.
    if (selectUserId(getState()) !== held.userId) return;
    await cancelHeldPayment(dispatch, held);
    refreshAfterPayment(dispatch, held.transfer.senderPocketId);
  });
  useEffect(() => () => void cancel(), []);
}
