import type { RootState } from '@/core/store/rootReducer';
import type { PairingState, PaymentSession } from '@/domain/wallet/endpoints';
import { getPaymentSessionSelect } from '@/domain/wallet/haldenPaymentsApi';
import type { TamloPaymentStatus } from '@/domain/wallet/tamloSlice';

const ENDS: Partial<Record<PairingState, TamloPaymentStatus>> = {
  CONFIRMED: 'SUCCESS',
  CANCELLED: 'CANCELLED',
  EXPIRED: 'CANCELLED',
  REFUSED: 'REFUSED',
};

/** How a payment at a register has ended; nothing while it is under way. */
export const getSessionEnd = (session?: PaymentSession): TamloPaymentStatus | undefined =>
  session && ENDS[session.payment.session_status];

/** What the register took, in dollars; 0 until it has said. */
export const selectTamloSessionAmount =
  (session_id = '') =>
  (state: RootState): number =>
    getPaymentSessionSelect({ session_id })(state).data?.payment.amount ?? 0;
