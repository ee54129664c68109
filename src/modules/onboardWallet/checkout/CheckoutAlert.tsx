import { Alert } from '@/core/dialogs/Alert';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useHandleEcomAlert } from '@/domain/onboarding/useOnboardingState';
import './strings';

/** Ends a visit that can't go on. The shopper may try again from the partner's page. */
export function CheckoutAlert({ isVisible }: { isVisible: boolean }) {
  const { handleEcomAlert } = useHandleEcomAlert();
  return (
    <Alert
      isVisible={isVisible}
      headerText={templateTs1('checkoutFailedTitle')}
      subheaderText={templateTs1('checkoutFailedText')}
      buttonText={templateTs1('returnToGrovane')}
      onPress={handleEcomAlert}
      product="Wallet"
      isErrorHaptics
    />
  );
}
