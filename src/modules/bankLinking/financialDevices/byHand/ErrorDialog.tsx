/*
 * Shows a failed attempt to add an account, with one button to dismiss it. It keeps no state: its
 * owner passes visible and the texts, and has to lower visible when onClosePress is called. The
 * close button, a request to close and the okay button all lead to that one handler.
 */
import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import { Button } from 'vantu-ui/molecules/button/Button';
import { ConfirmDialog } from 'vantu-ui/organisms/dialog/ConfirmDialog';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import '../strings';

interface ErrorDialogProps {
  visible: boolean;
  title?: string;
  body?: string;
  onClosePress: () => void;
}

/** Says what became of the numbers; they stay in the form. */
export function ErrorDialog({ visible, title = '', body, onClosePress }: ErrorDialogProps) {
  const { analyticsContext, buttonColor, product } = useAppSelector(
    selectFinancialDevicesProductConfiguration,
  );
  // Used for both buttons, so either way of closing counts as the same event. Without the
  // annotation TypeScript would infer an array of mixed values, not a pair.
  const analytics: AnalyticsPair = [
    'AddFinancialDeviceBankAccountManuallyError',
    { context: analyticsContext },
  ];
  return (
    <ConfirmDialog
      visible={visible}
      icon="AccountSupport"
      product={product}
      title={title}
      body={body}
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
