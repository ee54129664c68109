import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetCreditBuilderPocketsQuery,
  useGetLatestCreditBuilderActivityCardQuery,
} from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { useDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import { useAccountLists } from '@/domain/transfers/accounts/useAccountLists';

const ANEW = { refetchOnMountOrArgChange: true };

/** What the credit builder's page shows, and what autopay draws on. */
export function useCreditBuilderL2Queries() {
  const userId = useAppSelector(selectUserId);
  const { pocketIds, pocket } = useDefaultCreditBuilderPocket();
  const pocketId = pocket?.pocket_id ?? '';
  const query = useGetCreditBuilderPocketsQuery({ pocketIds }, { ...ANEW, skip: !pocketIds });
  useGetLatestCreditBuilderActivityCardQuery({ pocketId, userId }, { ...ANEW, skip: !pocketId });
  useAccountLists({ skip: !pocketId });
  return { pocketIds, pocket, query };
}
