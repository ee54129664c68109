import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { isReplyLost } from '@/core/api/lostReply';
import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { useLazySelector } from '@/core/store/hooks';
import { determineState } from '@/domain/onboarding/nextScreen/determineState';
import { openOnboardingRoute } from '@/domain/onboarding/nextScreen/openOnboardingRoute';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { isLeft } from '@/domain/posLoan/inApp/useAwaitLoan';
import type { InAppLoanRoutes } from './routes';

/** Leads from page to page. No page knows which one follows: the loan's state decides it. */
export function useNextLoanPage() {
  const navigation = useNavigation<NavigationProp<InAppLoanRoutes>>();
  const getPartner = useLazySelector(selectPartner);

  const openNext = (posLoan: PosLoan) => {
    // Whoever once came by another partner may still be known as that one's.
    const partner = posLoan.partner ?? getPartner();
    openOnboardingRoute(navigation, determineState({ posLoan, partner }));
  };

  /** For a step that can't go on; whoever has left the page hears of nothing. */
  const openError = (error: unknown) => {
    if (isLeft(error)) return;
    navigation.navigate('PosLoanOnboardingSystemErrorScreen', { isReplyLost: isReplyLost(error) });
  };
  return { navigation, openNext, openError };
}
