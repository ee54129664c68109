import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/baseNavigationHeaderOptions';
import { baseNavigationHeaderOptionsWithCloseButton } from '@/core/header/baseNavigationHeaderOptionsWithCloseButton';
import { closeButtonHeader } from '@/core/header/closeButtonHeader';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { TransactionDisputeFormProvider } from '../form/TransactionDisputeFormProvider';
import '../strings';
import type { DisputeRoutes } from './routes';
import { TransactionDisputeEntryPointScreen } from './TransactionDisputeEntryPointScreen';
import { TransactionDisputeInfoScreen } from './TransactionDisputeInfoScreen';
import { TransactionDisputeQuestionScreen } from './TransactionDisputeQuestionScreen';

const Stack = createNativeStackNavigator<DisputeRoutes>();

/** The dispute form, one question on each screen. No screen stays for another customer. */
export function TransactionDisputeFormStack() {
  const userId = useAppSelector(selectUserId);
  return (
    <TransactionDisputeFormProvider>
      <Stack.Navigator
        initialRouteName="TransactionDisputeEntryPoint"
        screenOptions={{
          header: baseNavigationHeaderOptions,
          title: templateTs1('disputeIntakeFormHeader'),
        }}
      >
        <Stack.Group navigationKey={userId}>
          <Stack.Screen
            name="TransactionDisputeEntryPoint"
            component={TransactionDisputeEntryPointScreen}
            options={{ animation: 'slide_from_bottom' }}
          />
          <Stack.Screen
            name="TransactionDisputeQuestion"
            component={TransactionDisputeQuestionScreen}
            options={{
              animation: 'slide_from_right',
              header: baseNavigationHeaderOptionsWithCloseButton,
            }}
          />
          <Stack.Screen
            name="TransactionDisputeInfo"
            component={TransactionDisputeInfoScreen}
            options={{ animation: 'slide_from_bottom', header: closeButtonHeader }}
          />
        </Stack.Group>
      </Stack.Navigator>
    </TransactionDisputeFormProvider>
  );
}
