import { DEFAULT_CONSTANTS_CACHE_DURATION } from '@/core/api/constants/generalConstants';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import { useGetUserUserIdFeaturesQuery } from '@/core/bankingUser/bankingUsersApi';
import { selectIsLoansUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from './l1Status';

export function useLoansL1Queries({ skip = false }: L1Options = {}): L1Status {
  const userId = useAppSelector(selectUserId);
  const isLoansUser = useAppSelector(selectIsLoansUser);
  const options = { ...L1_QUERY, skip: skip || !userId || !isLoansUser };
  return combineL1Queries([
    useGetUserUserIdFeaturesQuery({ userId }, options),
    useGetConstantsQuery(undefined, {
      ...options,
      refetchOnMountOrArgChange: DEFAULT_CONSTANTS_CACHE_DURATION,
    }),
    useGetLoanPocketsQuery({ userId }, options),
  ]);
}
