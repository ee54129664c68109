import { isNotFound } from '@/core/api/apiErrorPredicates';
import type { Reading } from '@/core/api/reading';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingUserRoundupsQuery } from '@/domain/bankingUser/bankingUsersApi';

/** Dollars that rounding up purchases has saved so far, read anew by each screen. */
export function useRoundUpsTotal(): Reading<number> {
  const userId = useAppSelector(selectUserId);
  const query = useGetBankingUserRoundupsQuery({ userId }, { refetchOnMountOrArgChange: true });
  const { currentData: roundUps, error } = query;
  // Nothing is kept of somebody who has never rounded up.
  const isKnown = roundUps !== undefined || isNotFound(error);
  return { ...query, currentData: isKnown ? (roundUps?.amount_total ?? 0) : undefined };
}
