import { selectPartner } from '@/core/onboarding/onboardingSelectors';
import { isPosLoanFlow } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsWalletLiteMode } from '@/core/store/slices/appSelectors';
import { useSignOutOnPageHide } from '@/domain/onboarding/useSignOutOnPageHide';

const selectIsWalletLite = selectIsWalletLiteMode();

/** For the onboardings that partners' pages show. */
export function useOnboardingClearWebSessionOnUnload() {
  const isWalletLite = useAppSelector(selectIsWalletLite);
  useSignOutOnPageHide(isPosLoanFlow(useAppSelector(selectPartner)) || isWalletLite);
}
