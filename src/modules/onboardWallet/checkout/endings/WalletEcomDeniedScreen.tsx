import { useFocusEffect } from '@react-navigation/native';
import { GenericWalletDeniedScreen } from '@/components/onboarding/decisionPages/GenericWalletDeniedScreen';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { stopCompletionTimers } from '@/domain/onboarding/wallet/completionTimers';
import { useBackButtonText } from './useBackButtonText';

/** The end of an application that was declined in a partner's checkout, which hears of it. */
export function WalletEcomDeniedScreen() {
  const leavePartner = useLeavePartner();
  useFocusEffect(stopCompletionTimers);
  return (
    <GenericWalletDeniedScreen
      buttonText={useBackButtonText()}
      onPress={() => leavePartner('FAILED_DECLINED')}
    />
  );
}
