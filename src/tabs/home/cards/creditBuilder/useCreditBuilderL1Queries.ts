import { selectIsCreditBuilderUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetUserUserIdFeaturesQuery } from '@/domain/bankingUser/bankingUsersApi';
import {
  useGetCreditBuilderPocketsQuery,
  useGetLatestCreditBuilderActivityCardQuery,
} from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from '@/domain/home/l1Status';

export function useCreditBuilderL1Queries({ skip = false }: L1Options = {}): L1Status {
  const userId = useAppSelector(selectUserId);
  const isUser = useAppSelector(selectIsCreditBuilderUser);
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  return combineL1Queries([
    useGetUserUserIdFeaturesQuery({ userId }, { ...L1_QUERY, skip: skip || !isUser }),
    useGetCreditBuilderPocketsQuery({ pocketIds }, { ...L1_QUERY, skip: skip || !pocketIds }),
    useGetLatestCreditBuilderActivityCardQuery(
      { pocketId: pocket?.pocket_id ?? '', userId },
      { ...L1_QUERY, skip: skip || !isUser || !pocket },
    ),
  ]);
}
