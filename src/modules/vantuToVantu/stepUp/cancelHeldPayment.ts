import { useEffect, useEffectEvent } from 'react';
import type { AppDispatch } from '@/core/store/createStore';
import { useAppStore } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { verificationCommands } from '@/domain/banking/commands/verificationCommands';
import { endDoubt } from '@/domain/transfers/execution/doubts';
import type { HeldPayment, Payment } from '../send/Payment';
import { refreshAfterPayment } from '../send/paymentStatus';
import { nameOf } from '../send/toPayment';

const command = verificationCommands.endpoints.bankingCommandVantuToVantuCancelCustomerVerification;

/** Gives the money that was set aside back to the sender; false unless that is confirmed. */
export async function cancelHeldPayment(dispatch: AppDispatch, { vantuToVantuId }: Payment) {
  const payment = { vantu_to_vantu_id: vantuToVantuId };
  const { error } = await dispatch(command.initiate(payment, { track: false }));
  return error === undefined;
}

/** Digits and codes can only be typed on this screen, so no money stays set aside once it is gone. */
export function useCancelOnLeaving(held: HeldPayment | undefined) {
  const { dispatch, getState } = useAppStore();
  const cancel = useEffectEvent(async () => {
    if (!held || held.stepUpVerificationType === 'SMS') return;
    // After signing out it is left to run out.
    if (selectUserId(getState()) !== held.userId) return;
    // The same again is then a new payment.
    if (await cancelHeldPayment(dispatch, held)) await endDoubt(held.userId, nameOf(held.transfer));
    refreshAfterPayment(dispatch, held.transfer.senderPocketId);
  });
  useEffect(() => () => void cancel(), []);
}
