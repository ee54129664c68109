import { useGetCryptoPortfolioQuery } from '@/domain/crypto/cryptoApi';
import { useCryptoAccountId } from '@/domain/crypto/cryptoAvailability';
import { usePricePolling } from '@/domain/marketData/usePricePolling';

/** What the customer has of a coin, which is worth something else every moment. */
export function useCryptoAssetDetails(symbol: string) {
  const cryptoId = useCryptoAccountId();
  const { currentData, isLoading, error } = useGetCryptoPortfolioQuery(
    { crypto_id: cryptoId ?? '' },
    { skip: !cryptoId, ...usePricePolling() },
  );
  const portfolioData = currentData?.currency_data.find(
    ({ cryptocurrency_type }) => cryptocurrency_type === symbol,
  );
  const currencyOwned = portfolioData?.cryptocurrency_amount;
  return {
    portfolioData,
    /** Dollars. */
    holdingAmount: portfolioData?.usd_value,
    /** Coins. */
    currencyOwned,
    buttonMode: (currencyOwned ?? 0) > 0 ? ('BUY-SELL' as const) : ('BUY' as const),
    // Asked for again with the next prices, a holding that couldn't be read is still missing.
    isPortfolioLoading: isLoading && !error,
    /** Nobody knows what the customer has. */
    hasPortfolioFailed: !currentData && error !== undefined,
  };
}
