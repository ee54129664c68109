import { isNotFound } from '@/core/api/apiErrorPredicates';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingUserRoundupsQuery } from '@/domain/bankingUser/bankingUsersApi';

/** Dollars that rounding up purchases has saved so far, read anew by each screen. */
export function useRoundUpsTotal() {
  const userId = useAppSelector(selectUserId);
  const { data, error, isSuccess } = useGetBankingUserRoundupsQuery(
    { userId },
    { refetchOnMountOrArgChange: true },
  );
  // Nothing is kept of somebody who has never rounded up.
  const isKnown = isSuccess || data !== undefined || isNotFound(error);
  return {
    /** Absent until it is known. */
    total: isKnown ? (data?.amount_total ?? 0) : undefined,
    hasFailed: error !== undefined && !isKnown,
  };
}
