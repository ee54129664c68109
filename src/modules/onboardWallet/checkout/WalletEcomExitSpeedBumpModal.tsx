import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { sendEvent } from '@/core/links/sendEvent';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useExitEcomOnboarding } from '@/domain/onboarding/wallet/useExitEcomOnboarding';
import '@/components/onboarding/strings';
import '../strings';

/** Asks whoever closes the wallet in a partner's checkout whether they mean it. */
export function WalletEcomExitSpeedBumpModal() {
  const navigation = useNavigation();
  const track = useAnalyticsTrack();
  const exit = useExitEcomOnboarding();
  const { eventName } = (useRoute().params ?? {}) as { eventName?: string };
  const leave = () => {
    void track('EcomExitWallet', { source: 'header bar exit button' });
    sendEvent({ type: eventName ?? 'CUSTOMER_CANCELLED' });
    exit();
  };
  return (
    <SpeedBumpModal
      isVisible
      product="Wallet"
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      subheader={templateTs1('tamloEcomExitSpeedBumpModalSubHeader')}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onPrimaryPress={leave}
      onSecondaryPress={() => navigation.dispatch(StackActions.pop())}
      testID="wallet-ecom-exit-speedbump"
    />
  );
}
