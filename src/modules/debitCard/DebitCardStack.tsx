import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { AddDebitCardScreen } from './AddDebitCardScreen';
import type { DebitCardRoutes } from './routes';
import './strings';

const Stack = createNativeStackNavigator<DebitCardRoutes>();

/** Links a debit card of another bank, to move money from it and to it at once. */
export const DebitCardStack = () => (
  <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions }}>
    <Stack.Screen
      name="AddDebitCardScreen"
      component={AddDebitCardScreen}
      options={{ presentation: 'containedModal', title: templateTs1('debitCardEntryScreensTitle') }}
    />
  </Stack.Navigator>
);
