import { useNavigation } from '@react-navigation/native';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { hasRoute } from '@/core/navigation/hasRoute';
import { selectPartner, selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { waitAtMost } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useLazyGetInAppLoanQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import {
  selectInAppLoanHeld,
  selectInAppLoanOffer,
} from '@/domain/posLoan/inApp/inAppLoanSelectors';
import { inAppLoanAtTill } from '@/domain/posLoan/loansInTab';
import { isIframe } from '@/platform/os';

const LONGEST_LOOK_MS = 3 * ONE_SEC_IN_MS;

/** Gives the way out, by which the shop's page hears how it ended. Whoever has a loan leaves with it. */
export function useLeaveLoan() {
  const navigation = useNavigation();
  const getPosLoanId = useLazySelector(selectPosLoanId);
  const getHeld = useLazySelector(selectInAppLoanHeld);
  const getOffer = useLazySelector(selectInAppLoanOffer);
  const [readLoan] = useLazyGetInAppLoanQuery();
  const { exitOnboarding } = useExitOnboarding({ partner: useAppSelector(selectPartner) });
  return async (ending?: { manualStatus: string }) => {
    // The shop mustn't hear that there is no loan when there is one by now.
    if (getHeld() === 'maybe') {
      const read = readLoan({ posLoanId: getPosLoanId() ?? '' });
      await waitAtMost(LONGEST_LOOK_MS, read).catch(() => {});
    }
    const hasLoan = ['loan', 'barcode'].includes(getHeld());
    const offer = getOffer();
    inAppLoanAtTill.forget();
    exitOnboarding(
      hasLoan
        ? {
            manualStatus: 'APPROVED',
            termLength: offer?.number_of_payments,
            monthlyInstallmentAmount: offer?.periodic_payment_amount,
          }
        : ending,
    );
    // The shop's page may keep the app, in which the next shopper begins anew.
    if (isIframe() && hasRoute(navigation, 'Welcome')) popStackAndReturnToWelcomePage(navigation);
  };
}
