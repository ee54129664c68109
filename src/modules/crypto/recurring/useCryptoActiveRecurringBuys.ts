import { CRYPTO_SYMBOLS } from '@/domain/crypto/cryptoConstants';
import { useGetRecurringOrdersQuery } from '@/domain/crypto/cryptoOrdersApi';

/** The buys that go on by themselves, in the order in which they were set up. */
export function useCryptoActiveRecurringBuys() {
  const query = useGetRecurringOrdersQuery({ symbols: [...CRYPTO_SYMBOLS] });
  const orders = query.currentData?.recurring_orders;
  return { ...query, currentData: orders?.filter(({ status }) => status === 'ACTIVE') };
}
