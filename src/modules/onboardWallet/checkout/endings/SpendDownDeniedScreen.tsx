import { SupportPage } from '@/components/onboarding/decisionPages/SupportPage';
import { useDisableBackNavigation } from '@/core/navigation/useDisableBackNavigation';
import { templateTs1 } from '@/core/strings/templateTs1';
import { usePostWebEvent } from '@/domain/onboarding/useOnboardingState';
import { useExitEcomOnboarding } from '@/domain/onboarding/wallet/useExitEcomOnboarding';
import { useBackButtonText } from './useBackButtonText';
import '../../strings';

/** For shoppers whose earlier account is still being closed. */
export function SpendDownDeniedScreen() {
  const buttonText = useBackButtonText();
  const postWebEvent = usePostWebEvent();
  const exit = useExitEcomOnboarding();
  useDisableBackNavigation();
  const goBackToPartner = () => {
    postWebEvent('FAILED_DECLINED');
    exit();
  };
  return (
    <SupportPage
      title={templateTs1('walletSpendDownApplicationDeniedTitle')}
      subtitle={templateTs1('walletSpendDownApplicationDeniedSubtitle')}
      buttonText={buttonText}
      onPress={goBackToPartner}
      product="Wallet"
      analytics={['WalletSpendDownDeclinedButton']}
      testID="wallet-spend-down-denied-screen"
      buttonTestID="wallet-spend-down-denied-button"
    />
  );
}
