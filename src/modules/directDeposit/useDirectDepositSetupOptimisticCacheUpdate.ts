import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { bankingUsersApi } from '@/domain/bankingUser/bankingUsersApi';

/** Lets every screen know at once that pay will come here; our back end hears it from the firm later. */
export function useDirectDepositSetupOptimisticCacheUpdate() {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectUserId);
  return () => {
    dispatch(
      bankingUsersApi.util.updateQueryData('getBankingUsersUserId', { userId }, (user) => {
        user.is_direct_deposit_setup_completed = true;
      }),
    );
  };
}
