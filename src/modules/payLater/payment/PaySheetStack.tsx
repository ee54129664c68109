import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { baseActionSheetNavigationHeaderOptions } from '@/core/header/closeButtonHeaders';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AccountSelectionScreen } from './AccountSelectionScreen';
import { PaymentHeaderTitle } from './PaymentHeaderTitle';
import { PaymentScreen } from './PaymentScreen';
import type { PaySheetRoutes } from './routes';
import './strings';

const Stack = createNativeStackNavigator<PaySheetRoutes>();

export function PaySheetStack({ onClose }: { onClose: () => void }) {
  const [header] = useState(() => baseActionSheetNavigationHeaderOptions(onClose));
  return (
    <Stack.Navigator initialRouteName="Payment" screenOptions={{ header, orientation: 'portrait' }}>
      <Stack.Screen
        name="Payment"
        component={PaymentScreen}
        options={{ headerTitle: () => <PaymentHeaderTitle /> }}
      />
      <Stack.Screen
        name="AccountSelection"
        component={AccountSelectionScreen}
        options={{ title: templateTs1('paymentSheetAccountSelectionTitle') }}
      />
    </Stack.Navigator>
  );
}
