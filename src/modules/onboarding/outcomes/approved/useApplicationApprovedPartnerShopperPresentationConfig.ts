import { ApplicationApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationApprovedPageTemplate';
import {
  type PresentationConfig,
  presentationOf,
} from '@/components/onboarding/decisionPages/presentation';
import { selectShopperContext } from '@/core/onboarding/onboardingSelectors';
import { Partner } from '@/core/products/partner';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';
import { useWelcomeTitle } from './useWelcomeTitle';
import '../strings';

/** For shoppers on their way back to the shop. Nothing for those who came without a context. */
export function useApplicationApprovedPartnerShopperPresentationConfig({
  onContinue,
}: {
  onContinue?: () => void;
} = {}): PresentationConfig | undefined {
  const { exitOnboarding } = useExitOnboarding({ partner: Partner.GROVANE_SHOPPER });
  const context = useAppSelector(selectShopperContext);
  const title = useWelcomeTitle('shopperOnboardingSuccessTitle');
  if (!context) return undefined;
  return presentationOf(ApplicationApprovedPageTemplate, {
    partner: Partner.GROVANE_SHOPPER,
    title,
    continueText: templateTs1('shopperOnboardingSuccessContinueText'),
    onContinue: onContinue ?? (() => exitOnboarding()),
  });
}
