import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation } from '../routes';
import './strings';

export const ActivationConfirmationScreen = ({
  navigation,
}: {
  navigation: WirelessNavigation;
}) => (
  <LowContentInterstitialTemplate
    iconName="GenericCheckCircle"
    product="Wireless"
    title={templateTs1('wirelessActivationConfirmationTitle')}
    primaryButtonLabel={templateTs1('wirelessActivationConfirmationCheckOutPlanButton')}
    primaryAnalyticsKey="WirelessConfirmActivationCheckOutPlan"
    onContinue={() => navigation.reset({ index: 0, routes: [{ name: 'WirelessLanding' }] })}
    testID="wireless-confirm-activation"
  />
);
