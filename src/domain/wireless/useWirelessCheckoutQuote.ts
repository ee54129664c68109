import { skipToken } from '@reduxjs/toolkit/query/react';
import { PocketType } from '@/domain/banking/endpoints';
import { livePortingOf, useGetCheckoutQuotesQuery } from './wirelessApi';

/** What the plan costs, and what pays for it. Read anew on each visit, since money moves meanwhile. */
export function useWirelessCheckoutQuote(wirelessId?: string | null) {
  const { data, isLoading, error, refetch } = useGetCheckoutQuotesQuery(
    wirelessId ? { wirelessId } : skipToken,
    { refetchOnMountOrArgChange: true },
  );
  return {
    quote: data?.quote,
    pocket: data?.zarrowPockets?.find(({ pocket_type }) => pocket_type === PocketType.Spending),
    financialDevices: data?.financialDevices,
    porting: livePortingOf(data?.porting),
    isLoading,
    error,
    refetch,
  };
}
