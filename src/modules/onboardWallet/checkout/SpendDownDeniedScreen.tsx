/*
 * Tells a shopper that the wallet is refused for now, and sends them back to the checkout by
 * posting an event and then closing the flow.
 */
import { ApplicationNotApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationNotApprovedPageTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePostWebEvent } from '@/domain/onboarding/useOnboardingState';
import { useExitEcomOnboarding } from '@/domain/onboarding/wallet/useExitEcomOnboarding';
import '../strings';

/** For shoppers whose earlier account is still being closed. */
export function SpendDownDeniedScreen() {
  const postWebEvent = usePostWebEvent();
  const exit = useExitEcomOnboarding();
  // The outcome is posted before exit runs, so the checkout is told of the refusal ahead of the
  // flow's closing.
  const goBackToCheckout = () => {
    postWebEvent('FAILED_DECLINED');
    exit();
  };
  return (
    <ApplicationNotApprovedPageTemplate
      title={templateTs1('walletSpendDownApplicationDeniedTitle')}
      subtitle={templateTs1('walletSpendDownApplicationDeniedSubtitle')}
      customActionText={templateTs1('tamloBackToGrovaneButton')}
      customActionOnPress={goBackToCheckout}
      testID="wallet-spend-down-denied-screen"
    />
  );
}
