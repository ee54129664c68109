import { useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Modal } from 'react-native';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Layout } from 'vantu-ui/templates/Layout';
import { SelectFinancialDeviceSheet } from '@/components/financialDevices/SelectFinancialDeviceSheet';
import { useSelectFinancialDeviceSheet } from '@/components/financialDevices/useSelectFinancialDeviceSheet';
import { formatDeviceNameWithNumber } from '@/domain/financialDevices/devices';
import type { FinancialDevice } from '@/domain/financialDevices/endpoints';
import {
  CRCD_MANUAL_EXTERNAL_DEVICES_STATES,
  CRCD_PLAID_DEVICES_STATES,
  useInitialFinancialDevice,
} from '@/domain/financialDevices/useFinancialDevices';
import { FinancialDevicesStack } from '@/modules/bankLinking/financialDevices/FinancialDevicesStack';
import type { FinancialDevicesRoutes } from '@/modules/bankLinking/routes';

const Root = createNativeStackNavigator();

/** Chooses what a credit card is paid from. Needs a customer who is signed in. */
export const GalleryFinancialDevices = () => (
  <Modal visible aria-label="Credit card">
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="Payment" component={Payment} />
      <Root.Screen name="FinancialDevices" component={FinancialDevicesStack} />
    </Root.Navigator>
  </Modal>
);

function Payment() {
  const { navigate } = useNavigation();
  const { device } = useInitialFinancialDevice();
  const picker = useSelectFinancialDeviceSheet({
    initialSelectedDevice: device,
    productConfiguration: 'CreditCard',
  });
  const { selectedDevice, closeFinancialDeviceSheet: close } = picker;

  const choose = (chosen: FinancialDevice) => {
    picker.setSelectedDevice(chosen);
    close();
  };
  const open = (screen: keyof FinancialDevicesRoutes, params?: object) => {
    close();
    navigate('FinancialDevices', { screen, params: { ...params, openedFromSheet: true } } as never);
  };
  return (
    <Layout
      footer={<Button onPress={picker.presentFinancialDeviceSheet}>Change the source</Button>}
    >
      <CopyHeader
        title="Paid from"
        subtitle={selectedDevice ? formatDeviceNameWithNumber(selectedDevice) : 'Nothing yet'}
        testID="payment-source"
      />
      <SelectFinancialDeviceSheet
        financialDeviceSheetRef={picker.financialDeviceSheetRef}
        deviceTypes={['BANK_ACCOUNT', 'CARD']}
        pocketsQueryParams={{ pocket_is_default: true }}
        manualExternalQueryParams={{ state: CRCD_MANUAL_EXTERNAL_DEVICES_STATES }}
        plaidQueryParams={{ state: CRCD_PLAID_DEVICES_STATES }}
        linkDevicesToShow={['PLAID', 'EXTERNAL']}
        submitOnSelect
        onSubmit={choose}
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
    </Layout>
  );
}
