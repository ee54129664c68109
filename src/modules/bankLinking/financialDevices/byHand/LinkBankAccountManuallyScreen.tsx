/*
 * Connects the page for account and routing numbers to useLinkManually. On submit the page hands
 * its numbers to link. A success goes on from inside the hook, while a failure comes back through
 * failure, which the dialog reads. The dialog is a child of the page, so the form stays mounted
 * beneath it.
 */
import { type RouteProp, useNavigation } from '@react-navigation/native';
import { BankNumbersPage } from '@/components/bankNumbers/BankNumbersPage';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectFinancialDevicesProductConfiguration } from '@/domain/financialDevices/financialDevicesSlice';
import type { FinancialDevicesRoutes } from '../../routes';
import { ErrorDialog } from './ErrorDialog';
import { useLinkManually } from './useLinkManually';
import '../strings';

interface LinkBankAccountManuallyScreenProps {
  route: RouteProp<FinancialDevicesRoutes, 'FinancialDevicesLinkBankAccountManually'>;
}

/** Adds an account by its numbers, for banks that can't be signed in to. */
export function LinkBankAccountManuallyScreen({ route }: LinkBankAccountManuallyScreenProps) {
  // The info screen is in the same stack as this one, yet it is addressed by the stack's name with
  // the screen nested in the parameters.
  const { navigate } = useNavigation();
  const { analyticsContext, product } = useAppSelector(selectFinancialDevicesProductConfiguration);
  // Says how this screen was opened, which the hook needs for leaving it; undefined when the route
  // has no parameters.
  const { link, failure } = useLinkManually(route.params?.openedFromSheet);
  return (
    <BankNumbersPage
      title={templateTs1('financialDeviceLinkBankManuallyTitle')}
      subtitle={templateTs1('financialDeviceLinkBankManuallySubtitle')}
      buttonText={templateTs1('financialDeviceLinkBankManuallyButton')}
      analytics={['AddFinancialDeviceBankAccountManually', { context: analyticsContext }]}
      product={product}
      onSubmit={link}
      onInfo={() =>
        navigate('FinancialDevices', { screen: 'FinancialDevicesLinkBankAccountManuallyInfo' })
      }
      testID="add-device-bank-account-manually"
    >
      <ErrorDialog
        visible={failure.isVisible}
        title={failure.headerText}
        body={failure.subheaderText}
        onClosePress={failure.close}
      />
    </BankNumbersPage>
  );
}
