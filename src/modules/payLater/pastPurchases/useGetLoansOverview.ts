import { type PayLaterAccount, useGetLoansOverviewQuery } from '@/domain/payLater/payLaterApi';
import { usePayLaterSamples, useSampleFirst } from '@/domain/payLater/samples';
import { useLogQueryOutcome } from '@/domain/payLater/useLogQueryOutcome';

/** All loans of an account, read anew for each screen. */
export function useGetLoansOverview(account: PayLaterAccount) {
  const isSample = usePayLaterSamples() !== undefined;
  const canBeRead = useSampleFirst('fakeGetLoansOverview', account);
  const query = useGetLoansOverviewQuery(account, {
    skip: !canBeRead,
    refetchOnMountOrArgChange: !isSample,
  });
  useLogQueryOutcome('Get Loans Overview', query, account);
  return {
    ...query,
    isFetching: query.isFetching || (isSample && !canBeRead),
    refetch: async () => isSample || query.refetch(),
  };
}
