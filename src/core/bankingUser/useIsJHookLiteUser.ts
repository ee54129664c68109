import { useAppSelector } from '@/core/store/hooks';
import { selectIsBankingLiteUser } from './bankingUserSelectors';
import { useBankingUserQuery } from './useBankingUserQuery';

/** Whether the customer has the small form of the checking account; not before it is known. */
export function useIsJHookLiteUser({ skip }: { skip?: boolean } = {}) {
  const isLite = useAppSelector(selectIsBankingLiteUser);
  const { isLoading } = useBankingUserQuery({ skip });
  return { isJHookLiteUser: !isLoading && isLite, isLoading };
}
