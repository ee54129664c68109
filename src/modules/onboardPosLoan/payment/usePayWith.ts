import { type NavigationProp, StackActions, useNavigation } from '@react-navigation/native';
import { useAppDispatch } from '@/core/store/hooks';
import { updatePosLoanPaymentMethodAccountId } from '@/domain/posLoan/posLoanOnboardingSlice';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';

/** Gives a function that chooses what pays the loan, and goes on to its review. */
export function usePayWith() {
  const navigation = useNavigation<NavigationProp<PosLoanOnboardingScreens>>();
  const dispatch = useAppDispatch();
  return (deviceId: string) => {
    dispatch(updatePosLoanPaymentMethodAccountId(deviceId));
    const { routes } = navigation.getState();
    if (routes.some(({ name }) => name === 'PosLoanOnboardingOfferSelectionScreen')) {
      navigation.dispatch(StackActions.popTo('PosLoanOnboardingReviewScreen'));
      return;
    }
    // After a code, nothing is left of the pages before it, while the way back from the review is to another offer.
    navigation.reset({
      index: 1,
      routes: [
        { name: 'PosLoanOnboardingOfferSelectionScreen' },
        { name: 'PosLoanOnboardingReviewScreen' },
      ],
    });
  };
}
