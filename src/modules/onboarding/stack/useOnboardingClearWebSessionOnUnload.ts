import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsWalletLiteMode } from '@/core/store/slices/appSelectors';
import { useSignOutOnPageHide } from '@/domain/onboarding/useSignOutOnPageHide';
import { isIframe } from '@/platform/os';

const selectIsWalletLite = selectIsWalletLiteMode();

/** For the onboardings that partners' pages show. */
export function useOnboardingClearWebSessionOnUnload() {
  const isWalletLite = useAppSelector(selectIsWalletLite);
  const isBorrowing = isPosLoanFlow(useAppSelector(selectPartner));
  // Customers also borrow in their own app, where a reload mustn't sign them out.
  const isInOwnApp = useAppSelector(selectSignInStatus) === 'signedIn' && !isIframe();
  useSignOutOnPageHide(isWalletLite || (isBorrowing && !isInOwnApp));
}
