import { DEFAULT_CONSTANTS_CACHE_DURATION } from '@/core/api/constants/generalConstants';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/getConstants';
import {
  useGetBankingUsersUserIdQuery,
  useGetUserUserIdFeaturesQuery,
} from '@/core/bankingUser/bankingUsersApi';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from './l1Status';

const CONSTANTS_QUERY = {
  ...L1_QUERY,
  refetchOnMountOrArgChange: DEFAULT_CONSTANTS_CACHE_DURATION,
};

export function useBankingL1Queries({ skip = false }: L1Options = {}): L1Status {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isSkipped = skip || !userId || !isBankingActive;
  const options = { ...L1_QUERY, skip: isSkipped };
  return combineL1Queries([
    useGetBankingPocketsQuery({ userId }, options),
    useGetBankingUsersUserIdQuery({ userId }, options),
    useGetUserUserIdFeaturesQuery({ userId }, options),
    useGetConstantsQuery(undefined, { ...CONSTANTS_QUERY, skip: isSkipped }),
  ]);
}
