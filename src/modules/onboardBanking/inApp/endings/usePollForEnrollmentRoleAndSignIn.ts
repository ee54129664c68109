import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { usePromisifiedPolling } from '@/core/polling/usePromisifiedPolling';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingUsersUserIdQuery } from '@/domain/bankingUser/bankingUsersApi';
import { logger } from '../logger';

/** Gives a function that waits until a new account can be used, and goes on in the app with it. */
export function usePollForEnrollmentRoleAndSignIn() {
  const userId = useAppSelector(selectUserId);
  const { signIn } = useSessionManager();
  const awaitEnrollment = usePollForEnrollment({
    enrollment: PRODUCT_TYPES.VANTU_BANKING,
    logger,
  });
  const [awaitUser] = usePromisifiedPolling({
    query: useGetBankingUsersUserIdQuery,
    pollingInterval: 500,
    pollingMaxIteration: 240,
  });

  return async (): Promise<void> => {
    await awaitEnrollment();
    await awaitUser({ userId }, ({ role }) => role === 'BANKING_COMPLETE');
    await signIn();
  };
}
