/*
 * Renders a full-page notice with a single button. The product, the button's colour and the
 * analytics context come from the configuration in the store, so the page follows the product that
 * the account is linked for. The button leaves through useLinkingScreen, and the component itself
 * sends no request.
 */
import type { RouteProp } from '@react-navigation/native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Confirmation } from 'vantu-ui/templates/Confirmation';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import type { FinancialDevicesRoutes } from '../routes';
import { useLinkingScreen } from './useLinkingScreen';
import './strings';

interface VerifyBankAccountManualScreenProps {
  route: RouteProp<FinancialDevicesRoutes, 'FinancialDevicesVerifyBankAccountManual'>;
}

/** Explains the check that the customer can only wait for. */
export function VerifyBankAccountManualScreen({ route }: VerifyBankAccountManualScreenProps) {
  const { analyticsContext, buttonColor, product } = useAppSelector(
    selectFinancialDevicesProductConfiguration,
  );
  // The route may come without parameters, and openedFromSheet is then undefined. This takes leave
  // where linking by hand takes finish, because there is no new device to hand on.
  const { leave } = useLinkingScreen(route.params?.openedFromSheet);
  return (
    <Confirmation
      icon="AccountSupport"
      product={product}
      title={templateTs1('financialDeviceManualVerificationInfoHeader')}
      subtitle={templateTs1('financialDeviceManualVerificationInfoSubheader')}
      footer={
        <Button
          color={buttonColor}
          onPress={leave}
          analytics={['VerifyDeviceBankAccountManualButton', { context: analyticsContext }]}
          testID="verify-device-bank-account-manual-button"
        >
          {templateTs1('done')}
        </Button>
      }
      testID="verify-device-bank-account-manual"
    />
  );
}
