import { useNavigation } from '@react-navigation/native';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { selectOnboardingState, selectPartner } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { selectInAppLoan, selectInAppLoanOffer } from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { isIframe } from '@/platform/os';

const selectHasLoan = (state: RootState) =>
  selectOnboardingState(state).isPosLoanCheckoutReady === true ||
  selectInAppLoan(state)?.state === 'ACCEPTED';

export const useHasLoan = () => useAppSelector(selectHasLoan);

/** Gives the way out, by which the shop's page hears how it ended. Whoever has a loan leaves with it. */
export function useLeaveLoan() {
  const navigation = useNavigation();
  const getHasLoan = useLazySelector(selectHasLoan);
  const getOffer = useLazySelector(selectInAppLoanOffer);
  const { exitOnboarding } = useExitOnboarding({ partner: useAppSelector(selectPartner) });
  return (ending?: { manualStatus: string }) => {
    const offer = getOffer();
    exitOnboarding(
      getHasLoan()
        ? {
            manualStatus: 'APPROVED',
            termLength: offer?.number_of_payments,
            monthlyInstallmentAmount: offer?.periodic_payment_amount,
          }
        : ending,
    );
    // The shop's page may keep the app, in which the next shopper begins anew.
    if (isIframe()) popStackAndReturnToWelcomePage(navigation);
  };
}
