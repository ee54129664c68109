import { GenericWalletDeniedScreen } from '@/components/onboarding/decisionPages/GenericWalletDeniedScreen';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { useBackButtonText } from './useBackButtonText';

/** The end of an application that was declined in a partner's checkout, which hears of it. */
export function WalletEcomDeniedScreen() {
  const leavePartner = useLeavePartner();
  return (
    <GenericWalletDeniedScreen
      buttonText={useBackButtonText()}
      onPress={() => leavePartner('FAILED_DECLINED')}
    />
  );
}
