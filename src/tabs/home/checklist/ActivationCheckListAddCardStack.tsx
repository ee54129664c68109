import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransferScreen } from '@/modules/moneyMovement/transfer/TransferScreen';
import type { AddCardRoutes } from './routes';
import '@/modules/moneyMovement/strings';

const Stack = createNativeStackNavigator<AddCardRoutes>();

/** The first transfer from a debit card that was just added for the checklist. */
export const ActivationCheckListAddCardStack = () => (
  <Stack.Navigator screenOptions={{ header: closeButtonHeaderWithAction('go-to-parent') }}>
    <Stack.Screen
      name="Transfer"
      component={TransferScreen}
      options={{ title: templateTs1('transferDefaultTransferTitle') }}
    />
  </Stack.Navigator>
);
