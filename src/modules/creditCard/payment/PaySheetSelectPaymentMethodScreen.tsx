/*
 * Lets the customer pick the account that pays, and writes the pick into the shared sheet state.
 * The filters for pocket, manual and Plaid accounts decide which of them are asked for. Adding or
 * verifying an account isn't done inside the sheet: leaveToLink keeps the choices, closes the
 * sheet and opens the screen for that kind of account.
 */
import { useNavigation } from '@react-navigation/native';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { SelectFinancialDeviceTemplate } from '@/components/financialDevices/SelectFinancialDeviceTemplate';
import {
  CRCD_MANUAL_EXTERNAL_DEVICES_STATES,
  CRCD_PLAID_DEVICES_STATES,
} from '@/domain/financialDevices/useFinancialDevices';
import { usePaySheet } from './PaySheetContext';
import type { PaySheetNavigation } from './routes';

/** The accounts to pay from, and the ways to add one. */
export function PaySheetSelectPaymentMethodScreen() {
  const navigation = useNavigation<PaySheetNavigation>();
  // paymentSource is handed on as the initial selection even where it's only the suggestion of the
  // provider.
  const { paymentSource, choose, leaveToLink } = usePaySheet();
  return (
    <ActionSheetScrollLayout testID="pay-sheet-select-payment-method-layout">
      <SelectFinancialDeviceTemplate
        deviceTypes={['BANK_ACCOUNT', 'CARD']}
        pocketsQueryParams={{ pocket_is_default: true }}
        manualExternalQueryParams={{ state: CRCD_MANUAL_EXTERNAL_DEVICES_STATES }}
        plaidQueryParams={{ state: CRCD_PLAID_DEVICES_STATES }}
        linkDevicesToShow={['PLAID', 'EXTERNAL']}
        initialSelectedDevice={paymentSource}
        submitOnSelect
        onSubmit={(device) => {
          choose({ paymentSource: device });
          // Leads back to whichever page opened this one, the amounts or the confirmation.
          navigation.goBack();
        }}
        onLinkDevicePress={(kind) =>
          leaveToLink(
            kind === 'PLAID'
              ? 'FinancialDevicesLinkBankAccountPlaid'
              : 'FinancialDevicesLinkBankAccountManually',
          )
        }
        onVerifyDevice={({ financial_device_id: financialDeviceId }, kind) =>
          kind === 'plaid'
            ? leaveToLink('FinancialDevicesVerifyBankAccountPlaid', { financialDeviceId })
            : leaveToLink('FinancialDevicesVerifyBankAccountManual')
        }
      />
    </ActionSheetScrollLayout>
  );
}
