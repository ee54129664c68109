import { noteProductToCome } from '@/core/enrollments/productsToCome';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { PollingError } from '@/core/polling/PollingError';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectSessionUserId } from '@/core/store/slices/sessionSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import { useEndSignUp } from '@/domain/onboarding/useEndSignUp';
import '@/components/onboarding/banking/strings';

/** Gives a function that opens the app as soon as the new account is there, and without it if that takes long. */
export function useEnterBankingApp() {
  const dispatch = useAppDispatch();
  const getUserId = useLazySelector(selectSessionUserId);
  const endSignUp = useEndSignUp();
  const awaitAccount = usePollForEnrollment({ enrollment: PRODUCT_TYPES.VANTU_BANKING, logger });

  const goOnWithout = async (error: unknown) => {
    // Whoever has left the page is somewhere else.
    if (error instanceof PollingError && error.type === 'UNINITIALIZED') throw error;
    logger.error('The new account isn’t there yet', { error });
    const userId = getUserId();
    if (userId) await noteProductToCome(userId, { product: PRODUCT_TYPES.VANTU_BANKING });
    dispatch(
      showErrorModal({
        headerText: templateTs1('onboardBankingNotOpenYetHeader'),
        subheaderText: templateTs1('onboardBankingNotOpenYetSubheader'),
      }),
    );
  };

  return async ({ isOpen = false } = {}) => {
    // The passcode is saved by now, whatever becomes of the wait.
    if (!isOpen) await awaitAccount().catch(goOnWithout);
    await endSignUp();
  };
}
