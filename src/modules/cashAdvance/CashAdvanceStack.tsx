import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { interstitialOptions } from '@/core/header/interstitialOptions';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CashAdvanceActivityScreen } from './activity/CashAdvanceActivityScreen';
import { CashAdvanceTransactionDetailsScreen } from './details/CashAdvanceTransactionDetailsScreen';
import { CashAdvanceFTUXScreen } from './firstUse/CashAdvanceFTUXScreen';
import { CashAdvancePaymentScreen } from './payment/CashAdvancePaymentScreen';
import { CashAdvanceRequestAmountScreen } from './request/CashAdvanceRequestAmountScreen';
import { CashAdvanceReviewAdvanceRequestScreen } from './request/CashAdvanceReviewAdvanceRequestScreen';
import type { CashAdvanceRoutes } from './routes';
import './strings';

const Stack = createNativeStackNavigator<CashAdvanceRoutes>();

/** Money in advance: from the introduction until it is paid back. */
export const CashAdvanceStack = () => (
  <Stack.Navigator
    screenOptions={{
      header: baseNavigationHeaderOptions,
      title: templateTs1('cashAdvanceScreenTitle'),
    }}
  >
    <Stack.Screen
      name="CashAdvanceFTUXScreen"
      component={CashAdvanceFTUXScreen}
      options={interstitialOptions('cashAdvanceScreenTitle', 'CashAdvanceFTUXClose')}
    />
    <Stack.Screen
      name="CashAdvanceRequestAmountScreen"
      component={CashAdvanceRequestAmountScreen}
    />
    <Stack.Screen
      name="CashAdvanceReviewAdvanceRequestScreen"
      component={CashAdvanceReviewAdvanceRequestScreen}
      options={{ title: templateTs1('cashAdvanceReviewTitle') }}
    />
    <Stack.Screen name="CashAdvanceActivityScreen" component={CashAdvanceActivityScreen} />
    <Stack.Screen
      name="CashAdvancePaymentScreen"
      component={CashAdvancePaymentScreen}
      options={{ title: templateTs1('cashAdvancePaymentTitle') }}
    />
    <Stack.Screen
      name="CashAdvanceTransactionDetailsScreen"
      component={CashAdvanceTransactionDetailsScreen}
      options={{ title: templateTs1('cashAdvanceTransactionTitle') }}
    />
  </Stack.Navigator>
);
