import { explainFailure } from '@/core/api/explainFailure';
import { selectWirelessEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useUpdateSubscriptionMutation } from '@/domain/wireless/wirelessApi';
import '../landing/strings';
import './backupStrings';

const logger = new EnhancedLogger({
  namespace: 'WirelessBackupPaymentMethodBottomSheet',
  teamTag: 'WIRE',
});

/** Gives a function that has a card of the wallet back up the plan, and resolves with whether it does. */
export function useSetBackupCard() {
  const dispatch = useAppDispatch();
  const wirelessId = useAppSelector(selectWirelessEnrollmentId);
  const [update, { isLoading }] = useUpdateSubscriptionMutation();

  async function setBackupCard(financialDeviceId: string): Promise<boolean> {
    try {
      if (!wirelessId) {
        logger.error('No wireless ID available for updating subscription');
        throw new Error('No wireless ID available');
      }
      await update({ wirelessId, financialDeviceId }).unwrap();
      return true;
    } catch (error) {
      logger.error('Error updating subscription', { error });
      dispatch(
        showErrorModal({
          ...explainFailure(error, templateTs1('wirelessThing'), {
            headerText: templateTs1('wirelessBackupPaymentMethodErrorHeader'),
            subheaderText: templateTs1('wirelessBackupPaymentMethodErrorBody'),
          }),
          buttonText: templateTs1('gotIt'),
          product: 'Wireless',
          icon: 'GenericWarningTriangle',
        }),
      );
      return false;
    }
  }
  return { setBackupCard, isSaving: isLoading };
}
