import { selectUserId } from '@/core/store/slices/userSlice';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { outcomeOfStatus } from '@/domain/vantuToVantu/paymentOutcome';
import { vantuToVantuApi } from '@/domain/vantuToVantu/vantuToVantuApi';
import type { Store } from './PaymentKind';

/**
 * Money for a phone number is pending until it's claimed, which may take days; other payments to people are while they wait
 * for the sender's proof, such as the answer to a text message. Nothing where it may still be sent, or nobody can tell.
 */
export async function isPaymentSent(
  { dispatch, getState }: Store,
  { vantu_to_vantu_details: payment }: Pick<TransactionListTransaction, 'vantu_to_vantu_details'>,
): Promise<boolean | undefined> {
  if (!payment) return false;
  const { initiate } = vantuToVantuApi.endpoints.getVantuToVantuStatus;
  const key = { userId: selectUserId(getState()), vantuToVantuId: payment.vantu_to_vantu_id };
  const { data } = await dispatch(initiate(key, { subscribe: false, forceRefetch: true }));
  const outcome = outcomeOfStatus(data?.status);
  return outcome === 'unconfirmed' || outcome === 'held' ? undefined : outcome === 'sent';
}
