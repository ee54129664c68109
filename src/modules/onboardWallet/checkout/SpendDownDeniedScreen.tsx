import { ApplicationNotApprovedPageTemplate } from '@/components/onboarding/decisionPages/ApplicationNotApprovedPageTemplate';
import { signOut } from '@/core/signIn/leaveSession';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePostWebEvent } from '@/domain/onboarding/useOnboardingState';
import '../strings';

/** For shoppers whose earlier account is still being closed. */
export function SpendDownDeniedScreen() {
  const postWebEvent = usePostWebEvent();
  const goBackToCheckout = () => {
    postWebEvent('FAILED_DECLINED');
    void signOut();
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
