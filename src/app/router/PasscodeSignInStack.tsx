import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { PasscodeSignInRoutes } from '@/modules/signIn/routes';
import { PasscodeSignInScreen } from '@/modules/signIn/screens/PasscodeSignInScreen';

const Stack = createNativeStackNavigator<PasscodeSignInRoutes>();

export const PasscodeSignInStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false, orientation: 'portrait' }}>
    <Stack.Screen name="PasscodeSignIn" component={PasscodeSignInScreen} />
  </Stack.Navigator>
);
