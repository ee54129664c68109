import { Alert } from '@/core/dialogs/Alert';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useHandleEcomAlert } from '@/domain/onboarding/useOnboardingState';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import '../strings';
import './strings';

/** Ends a visit that can't go on. The customer may try again from the partner's page. */
export function CheckoutAlert({ isVisible }: { isVisible: boolean }) {
  const { handleEcomAlert } = useHandleEcomAlert();
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  return (
    <Alert
      isVisible={isVisible}
      headerText={templateTs1('checkoutFailedTitle')}
      subheaderText={templateTs1(
        isCrewline ? 'checkoutFailedTextForColleagues' : 'checkoutFailedText',
      )}
      buttonText={templateTs1(isCrewline ? 'returnToVantuCrewline' : 'returnToGrovane')}
      onPress={handleEcomAlert}
      product="Wallet"
      isErrorHaptics
    />
  );
}
