/*
 * Asks for confirmation before the wallet flow is left from a partner's checkout. Confirming
 * tracks the exit, sends the partner one event and then leaves; the other button pops this modal,
 * so the customer is back on the screen they came from.
 */
import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useCheckoutExitText } from '@/components/onboarding/useCheckoutExitText';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { SpeedBumpModal } from '@/core/dialogs/SpeedBumpModal';
import { sendEvent } from '@/core/links/sendEvent';
import { templateTs1 } from '@/core/strings/templateTs1';
import { type HostEvent, useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { WalletOnboardingEnhancedLogger as logger } from '@/domain/onboarding/wallet/WalletOnboardingEnhancedLogger';
import '@/components/onboarding/strings';
import '../strings';

/** Asks whoever closes the wallet in a partner's checkout whether they mean it. */
export function WalletEcomExitSpeedBumpModal() {
  const navigation = useNavigation();
  const track = useAnalyticsTrack();
  const leavePartner = useLeavePartner();
  // Params may be absent altogether, hence the empty object. The opener can name the event to
  // send; without a name, CUSTOMER_CANCELLED goes out.
  const { eventName } = (useRoute().params ?? {}) as { eventName?: HostEvent };
  const leave = () => {
    // Tracking isn't awaited, so a slow analytics call can't hold up the exit.
    void track('EcomExitWallet', { source: 'header bar exit button' });
    logger.info('Exiting ecom onboarding');
    // That event stands for the one that tells of other endings.
    sendEvent({ type: eventName ?? 'CUSTOMER_CANCELLED' });
    // Called without an event, since one was sent just above; passing one here would name a second
    // ending for the same visit.
    leavePartner();
  };
  return (
    <SpeedBumpModal
      isVisible
      product="Wallet"
      header={templateTs1('onboardingExitSpeedbumpHeader')}
      subheader={useCheckoutExitText()}
      primaryButton={templateTs1('onboardingExitSpeedbumpExitOnboarding')}
      secondaryButton={templateTs1('onboardingExitSpeedbumpContinueOnboarding')}
      onPrimaryPress={leave}
      onSecondaryPress={() => navigation.dispatch(StackActions.pop())}
      testID="wallet-ecom-exit-speedbump"
    />
  );
}
