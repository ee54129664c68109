import { useGetBankingUserRoundupsQuery } from '@/core/bankingUser/bankingUsersApi';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** Dollars that rounding up purchases has saved so far, read anew by each screen. */
export function useRoundUpsTotal() {
  const userId = useAppSelector(selectUserId);
  const { data, isError } = useGetBankingUserRoundupsQuery(
    { userId },
    { refetchOnMountOrArgChange: true },
  );
  return {
    /** Absent until it is known. */
    total: data && (data.amount_total ?? 0),
    hasFailed: isError && !data,
  };
}
