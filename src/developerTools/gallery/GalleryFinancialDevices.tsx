import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Button } from 'vantu-ui/molecules/button/Button';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Layout } from 'vantu-ui/templates/Layout';
import { useSelectFinancialDeviceSheet } from '@/components/financialDevices/useSelectFinancialDeviceSheet';
import { formatDeviceNameWithNumber } from '@/domain/financialDevices/devices';
import { useInitialFinancialDevice } from '@/domain/financialDevices/useFinancialDevices';
import { FinancialDevicesStack } from '@/modules/bankLinking/financialDevices/FinancialDevicesStack';
import { PaymentSourceSheet } from '@/modules/creditCard/autopay/PaymentSourceSheet';
import { GalleryPage } from './GalleryPage';

const Root = createNativeStackNavigator();

/** Chooses what a credit card is paid from. Needs a customer who is signed in. */
export const GalleryFinancialDevices = () => (
  <GalleryPage label="Credit card">
    <Root.Navigator screenOptions={{ headerShown: false }}>
      <Root.Screen name="Payment" component={Payment} />
      <Root.Screen name="FinancialDevices" component={FinancialDevicesStack} />
    </Root.Navigator>
  </GalleryPage>
);

function Payment() {
  const { device } = useInitialFinancialDevice();
  const picker = useSelectFinancialDeviceSheet({
    initialSelectedDevice: device,
    productConfiguration: 'CreditCard',
  });
  const { selectedDevice } = picker;
  return (
    <Layout
      footer={<Button onPress={picker.presentFinancialDeviceSheet}>Change the source</Button>}
    >
      <CopyHeader
        title="Paid from"
        subtitle={selectedDevice ? formatDeviceNameWithNumber(selectedDevice) : 'Nothing yet'}
        testID="payment-source"
      />
      <PaymentSourceSheet picker={picker} />
    </Layout>
  );
}
