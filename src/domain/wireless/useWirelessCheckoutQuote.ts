import { skipToken } from '@reduxjs/toolkit/query/react';
import { PocketType } from '@/domain/banking/endpoints';
import { useGetCheckoutQuotesQuery } from './wirelessApi';

/** What the plan costs, and what pays for it. Read anew on each visit, since money moves meanwhile. */
export function useWirelessCheckoutQuote(wirelessId?: string | null) {
  const { data, error, isFetching, refetch } = useGetCheckoutQuotesQuery(
    wirelessId ? { wirelessId } : skipToken,
    { refetchOnMountOrArgChange: true },
  );
  return {
    quote: data?.quote,
    pocket: data?.zarrowPockets?.find(({ pocket_type }) => pocket_type === PocketType.Spending),
    /** None while it is read once more. */
    error: isFetching ? undefined : error,
    refetch,
  };
}
