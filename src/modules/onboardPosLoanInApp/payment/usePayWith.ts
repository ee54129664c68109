import { StackActions } from '@react-navigation/native';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { updatePosLoanPaymentMethodAccountId } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { delay } from '@/core/time/delay';
import { HALF_SEC_IN_MS } from '@/core/time/timeConstants';
import { useLazyGetInAppLoanPaymentMethodsQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import { toLoanAccounts } from '@/domain/posLoan/inApp/loanAccounts';
import { useNextLoanPage } from '../useNextLoanPage';

const MAX_READS = 10;

/** Gives functions that choose what pays the loan, and go on to its review. */
export function usePayWith() {
  const { navigation } = useNextLoanPage();
  const dispatch = useAppDispatch();
  const getPosLoanId = useLazySelector(selectPosLoanId);
  const [readMethods] = useLazyGetInAppLoanPaymentMethodsQuery();

  const payWith = (accountId: string) => {
    dispatch(updatePosLoanPaymentMethodAccountId(accountId));
    navigation.dispatch(StackActions.popTo('PosLoanOnboardingReviewScreen'));
  };
  /** Of one that was just added the list is read first, until it has it. The review reads it again where that fails. */
  const payWithNew = async (accountId: string) => {
    for (let reads = 0; reads < MAX_READS; reads++) {
      const { data } = await readMethods({ posLoanId: getPosLoanId() ?? '' });
      if (!data || toLoanAccounts(data.payment_methods).some(({ id }) => id === accountId)) break;
      await delay(HALF_SEC_IN_MS);
    }
    payWith(accountId);
  };
  return { payWith, payWithNew };
}
