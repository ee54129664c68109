import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanPrequalFlow } from '@/core/products/partner';
import { useLazySelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { determineState } from '@/domain/onboarding/nextScreen/determineState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { selectInAppLoan } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { isLeft } from '@/domain/posLoan/inApp/useAwaitLoan';
import type { InAppLoanRoutes } from './routes';

/** Whoever asks in the app what they could borrow has no order at the shop's to go back to. */
export const selectIsAskingInApp = (state: RootState) =>
  selectPartner(state) === undefined && isPosLoanPrequalFlow(selectInAppLoan(state)?.partner);

/** In these a loan can't go on, and the pages that say so speak of the shop. */
const STOPPED = ['EXPIRED', 'FAILED', 'WITHDRAWN'];

/** Leads from page to page. No page knows which one follows: the loan's state decides it. */
export function useNextLoanPage() {
  const navigation = useNavigation<NavigationProp<InAppLoanRoutes>>();
  const getPartner = useLazySelector(selectPartner);
  const getIsAskingInApp = useLazySelector(selectIsAskingInApp);

  const openNext = (posLoan: PosLoan) => {
    if (STOPPED.includes(posLoan.state) && getIsAskingInApp()) {
      navigation.navigate('PosLoanInAppPrequalOnboardingSystemErrorScreen');
      return;
    }
    // Whoever once came by another partner may still be known as that one's.
    const partner = posLoan.partner ?? getPartner();
    openOnboardingRoute(navigation, determineState({ posLoan, partner }));
  };

  /** For a step that can't go on; whoever has left the page hears of nothing. */
  const openError = (error: unknown) => {
    if (isLeft(error)) return;
    if (getIsAskingInApp()) {
      navigation.navigate('PosLoanInAppPrequalOnboardingSystemErrorScreen');
      return;
    }
    navigation.navigate('PosLoanOnboardingSystemErrorScreen');
  };
  return { navigation, openNext, openError };
}
