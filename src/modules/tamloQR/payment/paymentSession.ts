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

/** In whichever words the card's bank says it. */
const DECLINED = /declin|denied|refus|reject|fail/i;

/**
 * How a payment at a register has ended; nothing while it is under way. The register may have done its part, and the
 * card's bank not.
 */
export function getSessionEnd(session?: PaymentSession): TamloPaymentStatus | undefined {
  if (!session) return undefined;
  const { session_status, transaction_status = '' } = session.payment;
  const end = ENDS[session_status];
  return end === 'SUCCESS' && DECLINED.test(transaction_status) ? 'REFUSED' : end;
}

/** What the register took, in dollars; 0 until it has said. */
export const selectTamloSessionAmount =
  (session_id = '') =>
  (state: RootState): number =>
    getPaymentSessionSelect({ session_id })(state).data?.payment.amount ?? 0;
