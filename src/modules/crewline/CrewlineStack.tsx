import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { baseNavigationHeaderOptions } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { templateTs1 } from '@/core/strings/templateTs1';
import { CrewlineHome } from './CrewlineHome';
import type { CrewlineRoutes } from './routes';
import './strings';

const Stack = createNativeStackNavigator<CrewlineRoutes>();

const AmountScreen = lazyScreen(() =>
  import('./amount/AmountScreen').then((module) => module.AmountScreen),
);

const FennixConfirmationScreen = lazyScreen(() =>
  import('./confirmation/FennixConfirmationScreen').then(
    (module) => module.FennixConfirmationScreen,
  ),
);

/** What members of the workplace product see of their pay, and can have of it now. */
export const CrewlineStack = () => (
  <Stack.Navigator screenOptions={{ header: baseNavigationHeaderOptions }}>
    <Stack.Screen
      name="CrewlineHome"
      component={CrewlineHome}
      options={{ title: templateTs1('crewlineBackHeader') }}
    />
    <Stack.Screen
      name="FennixAmount"
      component={AmountScreen}
      options={{ title: templateTs1('fennixAmountHeader') }}
    />
    <Stack.Screen
      name="FennixConfirmation"
      component={FennixConfirmationScreen}
      options={{ title: templateTs1('fennixConfirmHeader') }}
    />
  </Stack.Navigator>
);
