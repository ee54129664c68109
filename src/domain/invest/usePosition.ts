import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { dollarsToPennies, penniesToDollars } from '@/core/format/currency';
import { useAppSelector } from '@/core/store/hooks';
import { usePricePolling } from '@/domain/marketData/usePricePolling';
import type { InvestPosition } from './endpoints';
import { useGetInvestUserPortfolioQuery } from './investApi';

/** What the customer has of a share, kept fresh; nothing without an account. */
export function usePosition(symbol: string) {
  const account_id = useAppSelector(selectInvestEnrollmentId) ?? '';
  const { currentData, isLoading, error } = useGetInvestUserPortfolioQuery(
    { account_id, symbols: [symbol] },
    { ...usePricePolling(), skip: !account_id || !symbol },
  );
  const positions = Object.values(currentData?.positions ?? {});
  const position = positions.find((one) => one.symbol === symbol);
  return {
    position,
    /** What can be sold now is worth so many dollars. */
    sellableWorth: position ? getSellableWorth(position) : 0,
    // Asked for again with the next prices, a position that couldn't be read is still missing.
    isLoading: isLoading && !error,
    /** Nobody knows what the customer has. */
    hasFailed: !currentData && error !== undefined,
  };
}

/** Shares that an order has offered and that are yet to be sold. */
export const getOfferedShares = ({
  open_quantity: held = 0,
  available_for_trading_quantity: free = held,
}: InvestPosition): number => Number((held - free).toFixed(8));

/** Never more than the brokerage would take. */
export function getSellableWorth(position: InvestPosition): number {
  const {
    market_value = 0,
    open_quantity: held = 0,
    available_for_trading_quantity: free = held,
  } = position;
  if (getOfferedShares(position) <= 0) return market_value;
  return penniesToDollars(Math.floor((dollarsToPennies(market_value) * free) / held));
}
