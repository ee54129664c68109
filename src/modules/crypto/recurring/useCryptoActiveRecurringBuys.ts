import { CRYPTO_SYMBOLS } from '@/domain/crypto/cryptoConstants';
import { useGetRecurringOrdersQuery } from '@/domain/crypto/cryptoOrdersApi';

/** The buys that go on by themselves, in the order in which they were set up. */
export function useCryptoActiveRecurringBuys() {
  const { currentData, isLoading, isError } = useGetRecurringOrdersQuery({
    symbols: [...CRYPTO_SYMBOLS],
  });
  return {
    recurringBuys: currentData?.recurring_orders.filter(({ status }) => status === 'ACTIVE') ?? [],
    isLoadingRecurringBuys: isLoading,
    /** Then nobody knows whether there are any. */
    hasFailed: isError && !currentData,
  };
}
