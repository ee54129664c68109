import { LowContentInterstitialTemplate } from 'vantu-ui/templates/interstitials/LowContentInterstitialTemplate';
import { selectIsWirelessUser } from '@/core/enrollments/enrollmentSelectors';
import { leaveScreen } from '@/core/header/leaveScreen';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WirelessNavigation } from '../routes';
import './strings';

/** The plan would be of no use on this device, so it isn't sold here. Who has one needs another device for it. */
export const ESimIncompatibleScreen = ({ navigation }: { navigation: WirelessNavigation }) => {
  const hasPlan = useAppSelector(selectIsWirelessUser);
  return (
    <LowContentInterstitialTemplate
      backgroundColor="backgroundPrimary"
      iconName="AccountSupport"
      product="Wireless"
      title={templateTs1('wirelessESimIncompatibleHeaderTitle')}
      subtitle={templateTs1(
        hasPlan
          ? 'wirelessESimIncompatibleHolderSubtitle'
          : 'wirelessESimIncompatibleHeaderSubtitle',
      )}
      primaryAnalyticsKey="WirelessESimIncompatibleContinueButton"
      onContinue={() => leaveScreen(navigation, 'go-to-parent')}
      testID="e-sim-incompatible"
    />
  );
};
