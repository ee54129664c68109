import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { logger } from '@/domain/onboarding/banking/applicationRules';
import { useEndSignUp } from '@/domain/onboarding/useEndSignUp';

/** Gives a function that opens the app as soon as the new account is there. */
export function useEnterBankingApp() {
  const endSignUp = useEndSignUp();
  const awaitAccount = usePollForEnrollment({ enrollment: PRODUCT_TYPES.VANTU_BANKING, logger });
  return async ({ isOpen = false } = {}) => {
    if (!isOpen) await awaitAccount();
    await endSignUp();
  };
}
