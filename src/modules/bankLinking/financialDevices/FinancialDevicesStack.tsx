import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { closeButtonHeaderWithAction } from '@/core/header/closeButtonHeaders';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { FinancialDevicesRoutes } from '../routes';
import { LinkBankAccountManuallyInfoScreen } from './byHand/LinkBankAccountManuallyInfoScreen';
import { LinkBankAccountManuallyScreen } from './byHand/LinkBankAccountManuallyScreen';
import { LinkBankAccountPlaidScreen, VerifyBankAccountPlaidScreen } from './plaidScreens';
import { VerifyBankAccountManualScreen } from './VerifyBankAccountManualScreen';
import './strings';

const Stack = createNativeStackNavigator<FinancialDevicesRoutes>();

const header = closeButtonHeaderWithAction('go-back');
const NOTICE = { animation: 'slide_from_bottom', gestureEnabled: false } as const;

/** Adds accounts at other banks that bills can be paid from, and finishes their checks. */
export const FinancialDevicesStack = () => (
  <Stack.Navigator screenOptions={{ header }}>
    <Stack.Screen
      name="FinancialDevicesLinkBankAccountManually"
      component={LinkBankAccountManuallyScreen}
      options={{
        title: templateTs1('financialDeviceLinkBankManuallyScreen'),
        gestureEnabled: false,
      }}
    />
    <Stack.Screen
      name="FinancialDevicesLinkBankAccountManuallyInfo"
      component={LinkBankAccountManuallyInfoScreen}
      options={{
        title: templateTs1('financialDeviceLinkBankManuallyInfoScreen'),
        animation: 'slide_from_bottom',
      }}
    />
    <Stack.Screen
      name="FinancialDevicesLinkBankAccountPlaid"
      component={LinkBankAccountPlaidScreen}
      options={{ presentation: 'containedModal', gestureEnabled: false }}
    />
    <Stack.Screen
      name="FinancialDevicesVerifyBankAccountManual"
      component={VerifyBankAccountManualScreen}
      options={NOTICE}
    />
    <Stack.Screen
      name="FinancialDevicesVerifyBankAccountPlaid"
      component={VerifyBankAccountPlaidScreen}
      options={NOTICE}
    />
  </Stack.Navigator>
);
