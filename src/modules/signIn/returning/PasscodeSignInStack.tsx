import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { CloseButton } from '@/core/header/headerButtons';
import { renderNavigationHeader } from '@/core/header/navigationHeader';
import { signOut } from '@/core/signIn/leaveSession';
import type { PasscodeSignInRoutes } from '../routes';
import { PasscodeSignInScreen } from './PasscodeSignInScreen';

const Stack = createNativeStackNavigator<PasscodeSignInRoutes>();

export const PasscodeSignInStack = () => (
  <Stack.Navigator screenOptions={{ header, orientation: 'portrait' }}>
    <Stack.Screen name="PasscodeSignIn" component={PasscodeSignInScreen} />
  </Stack.Navigator>
);

/** Closing leads to the welcome screen, for whoever wants to sign in another way. */
const header = () =>
  renderNavigationHeader({ headerRight: <CloseButton onPress={() => void signOut()} /> });
