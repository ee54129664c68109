import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { usePricePolling } from '@/domain/marketData/usePricePolling';
import { useGetInvestUserPortfolioQuery } from './investApi';

/** What the customer has of a share, kept fresh; nothing without an account. */
export function usePosition(symbol: string) {
  const account_id = useAppSelector(selectInvestEnrollmentId) ?? '';
  const { currentData, isLoading } = useGetInvestUserPortfolioQuery(
    { account_id, symbols: [symbol] },
    { ...usePricePolling(), skip: !account_id || !symbol },
  );
  const positions = Object.values(currentData?.positions ?? {});
  return { position: positions.find((one) => one.symbol === symbol), isLoading };
}
