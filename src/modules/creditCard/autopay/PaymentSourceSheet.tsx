import { useNavigation } from '@react-navigation/native';
import { SelectFinancialDeviceSheet } from '@/components/financialDevices/SelectFinancialDeviceSheet';
import type { useSelectFinancialDeviceSheet } from '@/components/financialDevices/useSelectFinancialDeviceSheet';
import {
  CRCD_MANUAL_EXTERNAL_DEVICES_STATES,
  CRCD_PLAID_DEVICES_STATES,
} from '@/domain/financialDevices/useFinancialDevices';

interface PaymentSourceSheetProps {
  picker: ReturnType<typeof useSelectFinancialDeviceSheet>;
}

/** Asks for the account that pays the credit card, and leads to linking one. */
export function PaymentSourceSheet({ picker }: PaymentSourceSheetProps) {
  const { navigate } = useNavigation();
  const { setSelectedDevice, closeFinancialDeviceSheet: close } = picker;
  const open = (screen: string, params?: object) => {
    close();
    navigate('FinancialDevices', { screen, params: { ...params, openedFromSheet: true } } as never);
  };
  return (
    <SelectFinancialDeviceSheet
      financialDeviceSheetRef={picker.financialDeviceSheetRef}
      deviceTypes={['BANK_ACCOUNT']}
      pocketsQueryParams={{ pocket_is_default: true }}
      manualExternalQueryParams={{ state: CRCD_MANUAL_EXTERNAL_DEVICES_STATES }}
      plaidQueryParams={{ state: CRCD_PLAID_DEVICES_STATES }}
      linkDevicesToShow={['PLAID', 'EXTERNAL']}
      submitOnSelect
      onSubmit={(device) => {
        setSelectedDevice(device);
        close();
      }}
      onLinkDevicePress={(kind) =>
        open(
          kind === 'PLAID'
            ? 'FinancialDevicesLinkBankAccountPlaid'
            : 'FinancialDevicesLinkBankAccountManually',
        )
      }
      onVerifyDevice={({ financial_device_id: financialDeviceId }, kind) =>
        kind === 'plaid'
          ? open('FinancialDevicesVerifyBankAccountPlaid', { financialDeviceId })
          : open('FinancialDevicesVerifyBankAccountManual')
      }
    />
  );
}
