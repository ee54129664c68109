import type { RouteProp } from '@react-navigation/native';
import { templateTs1 } from '@/core/strings/templateTs1';
import { EmployerAddressForm } from '../EmployerAddressForm';
import type { InvestNavigation, InvestRoutes } from '../routes';
import './strings';

interface Props {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, 'EmployerAddress'>;
}

export const EmployerAddressScreen = ({ navigation, route }: Props) => (
  <EmployerAddressForm
    title={templateTs1('investEmployerAddressTitle')}
    allowPoBoxes={route.params?.allowPoBoxes ?? true}
    initialAddress={route.params?.address}
    backgroundColor="backgroundSecondary"
    buttonText={templateTs1('done')}
    buttonColor="productInvest"
    buttonAnalytics="EmployerAddressScreenNextButton"
    onSubmit={(address) => navigation.popTo('FinanceScreen', { address })}
    testID="employer-address-screen"
  />
);
