import { StackActions } from '@react-navigation/native';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { updatePosLoanPaymentMethodAccountId } from '@/core/onboarding/onboardingSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { useLazyGetInAppLoanPaymentMethodsQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import { useNextLoanPage } from '../useNextLoanPage';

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
  /** Of one that was just added the list is read first. The review reads it again where that fails. */
  const payWithNew = async (accountId: string) => {
    await readMethods({ posLoanId: getPosLoanId() ?? '' });
    payWith(accountId);
  };
  return { payWith, payWithNew };
}
