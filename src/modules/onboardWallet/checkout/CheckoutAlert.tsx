/*
 * Shows a blocking alert whose one button leaves for the partner and reports FAILED_RETRYABLE,
 * unlike the decision screens, which report FAILED_DECLINED. The owner decides when it shows; the
 * alert keeps no state of its own.
 */
import { Alert } from '@/core/dialogs/Alert';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useLeavePartner } from '@/domain/onboarding/useLeavePartner';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import '../strings';
import './strings';

/** Ends a visit that can't go on. The customer may try again from the partner's page. */
export function CheckoutAlert({ isVisible }: { isVisible: boolean }) {
  const leavePartner = useLeavePartner();
  // Compared with true, so an unset mode counts as an ordinary shopper and gets the Grovane texts.
  const isCrewline = useAppSelector(selectTamloEcomCREWLINECrossSellMode) === true;
  return (
    <Alert
      isVisible={isVisible}
      headerText={templateTs1('checkoutFailedTitle')}
      subheaderText={templateTs1(
        isCrewline ? 'checkoutFailedTextForColleagues' : 'checkoutFailedText',
      )}
      buttonText={templateTs1(isCrewline ? 'returnToVantuCrewline' : 'returnToGrovane')}
      onPress={() => leavePartner('FAILED_RETRYABLE')}
      product="Wallet"
      isErrorHaptics
    />
  );
}
