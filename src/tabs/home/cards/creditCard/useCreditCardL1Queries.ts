import { DEFAULT_CONSTANTS_CACHE_DURATION } from '@/core/api/constants/generalConstants';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { selectIsCreditCardUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetCreditCardAccountQuery } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccountId } from '@/domain/creditCard/useCreditCardAccount';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from '@/domain/home/l1Status';

export function useCreditCardL1Queries({ skip = false }: L1Options = {}): L1Status {
  const accountId = useCreditCardAccountId();
  const isSkipped = !useAppSelector(selectIsCreditCardUser) || skip;
  return combineL1Queries([
    useGetCreditCardAccountQuery(
      { account_id: accountId ?? '' },
      { ...L1_QUERY, skip: isSkipped || !accountId },
    ),
    useGetConstantsQuery(undefined, {
      ...L1_QUERY,
      refetchOnMountOrArgChange: DEFAULT_CONSTANTS_CACHE_DURATION,
      skip: isSkipped,
    }),
  ]);
}
