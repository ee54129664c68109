import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { createStack } from '@/core/navigation/createStack';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransferScreen } from '@/modules/moneyMovement/transfer/TransferScreen';
import type { AddCardRoutes } from './routes';
import '@/modules/moneyMovement/strings';

const Stack = createStack<AddCardRoutes>();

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
