import type { SubscriptionOptions } from '@reduxjs/toolkit/query/react';
import { latestOrdersOf, useGetInvestOrdersQuery } from './investOrdersApi';

/** Buys that are yet to be made, such as those of last night: their money has left already. */
export function useWaitingBuys(
  accountId: string,
  options: SubscriptionOptions & { skip?: boolean; refetchOnMountOrArgChange?: number },
) {
  const query = useGetInvestOrdersQuery(latestOrdersOf(accountId), options);
  const buys = query.currentData?.transactions.filter(
    ({ side, status }) => side === 'BUY' && status === 'NEW',
  );
  return { ...query, buys };
}
