import { selectActiveWalletId } from '@/core/enrollments/enrollmentIdSelectors';
import { lookOn } from '@/core/polling/lookOn';
import type { AppStore } from '@/core/store/createStore';
import type { WalletActivityPage } from '@/domain/wallet/endpoints';
import { getPaymentSessionSelect, haldenPaymentsApi } from '@/domain/wallet/haldenPaymentsApi';

/**
 * Looks for a payment whose reply got lost. Asked for again, it might be made twice; the wallet lists it once
 * the register has taken it. Nothing where another visit has followed the same payment.
 */
export async function findSession(
  store: AppStore,
  { card_id, since }: { card_id: string; since: number },
): Promise<string | undefined> {
  const wallet_id = selectActiveWalletId(store.getState()) ?? '';
  const look = haldenPaymentsApi.endpoints.getCardTransactions.initiate(
    { wallet_id, card_id, limit: 1, excludeFailed: true },
    { subscribe: false, forceRefetch: true },
  );
  const newestOf = ({ pages }: { pages: WalletActivityPage[] }) => pages[0]?.payments.data[0];
  const activity = await lookOn(store, () => store.dispatch(look), {
    hasEnded: (data) => Date.parse(newestOf(data)?.created_ts ?? '') >= since,
    minutes: 5,
  });
  const session_id = activity && newestOf(activity)?.session_id;
  if (!session_id || getPaymentSessionSelect({ session_id })(store.getState()).data)
    return undefined;
  return session_id;
}
