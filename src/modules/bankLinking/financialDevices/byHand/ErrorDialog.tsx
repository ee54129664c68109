import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import '../strings';

interface ErrorDialogProps {
  visible: boolean;
  onClosePress: () => void;
}

/** Says that the numbers weren't taken; they stay in the form. */
export function ErrorDialog({ visible, onClosePress }: ErrorDialogProps) {
  const { analyticsContext, buttonColor, product } = useAppSelector(
    selectFinancialDevicesProductConfiguration,
  );
  const analytics: AnalyticsPair = [
    'AddFinancialDeviceBankAccountManuallyError',
    { context: analyticsContext },
  ];
  return (
    <ConfirmDialog
      visible={visible}
      icon="AccountSupport"
      product={product}
      title={templateTs1('financialDeviceLinkBankManuallyErrorTitle')}
      body={templateTs1('financialDeviceLinkBankManuallyErrorSubtitle')}
      onCloseButton={onClosePress}
      onRequestClose={onClosePress}
      closeButtonAnalytics={analytics}
      buttons={
        <Button
          color={buttonColor}
          onPress={onClosePress}
          analytics={analytics}
          testID="add-device-bank-account-manually-error-button"
        >
          {templateTs1('okay')}
        </Button>
      }
      testID="add-device-bank-account-manually-error-dialog"
    />
  );
}
