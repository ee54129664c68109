/*
 * Lays the four pages of the pay sheet out as a native stack that begins with the choice of the
 * amount. The pages and the first header read the shared sheet state, so the stack has to be
 * rendered inside the PaySheetProvider. The other pages have plain titles, looked up on render.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { baseActionSheetNavigationHeaderOptions } from '@/core/header/closeButtonHeaders';
import { templateTs1 } from '@/core/strings/templateTs1';
import { ChooseAmountHeaderLeftAction, ChooseAmountHeaderTitle } from './ChooseAmountHeader';
import { PaySheetChooseAmountScreen } from './PaySheetChooseAmountScreen';
import { PaySheetConfirmScreen } from './PaySheetConfirmScreen';
import { PaySheetPaymentDefinitionsScreen } from './PaySheetPaymentDefinitionsScreen';
import { PaySheetSelectPaymentMethodScreen } from './PaySheetSelectPaymentMethodScreen';
import type { PaySheetRoutes } from './routes';
import './strings';

/**
 * Created once, outside the component: a new stack on each render would mount the pages again and
 * lose their state.
 */
const Stack = createNativeStackNavigator<PaySheetRoutes>();

export function PaySheetStack({ onClose }: { onClose: () => void }) {
  // Built on the first render and kept, together with the onClose of that render.
  const [header] = useState(() => baseActionSheetNavigationHeaderOptions(onClose));
  return (
    <Stack.Navigator initialRouteName="ChooseAmount" screenOptions={{ header }}>
      <Stack.Screen
        name="ChooseAmount"
        component={PaySheetChooseAmountScreen}
        options={({ navigation }) => ({
          headerTitle: () => <ChooseAmountHeaderTitle />,
          headerLeft: () => <ChooseAmountHeaderLeftAction navigation={navigation} />,
        })}
      />
      <Stack.Screen
        name="PaymentDefinitions"
        component={PaySheetPaymentDefinitionsScreen}
        options={{ title: templateTs1('creditCardPayDefinitionsTitle') }}
      />
      <Stack.Screen
        name="SelectPaymentMethod"
        component={PaySheetSelectPaymentMethodScreen}
        options={{ title: templateTs1('financialDeviceSheetTitle') }}
      />
      <Stack.Screen
        name="Confirm"
        component={PaySheetConfirmScreen}
        options={{ title: templateTs1('creditCardPayConfirmTitle') }}
      />
    </Stack.Navigator>
  );
}
