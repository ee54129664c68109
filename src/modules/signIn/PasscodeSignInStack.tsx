import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { CloseButton } from '@/core/header/headerButtons';
import { renderNavigationHeader } from '@/core/header/navigationHeader';
import { signOut } from '@/core/managers/leaveSession';
import { PasscodeSignInScreen } from './returning/PasscodeSignInScreen';
import type { PasscodeSignInRoutes } from './routes';

const Stack = createNativeStackNavigator<PasscodeSignInRoutes>();

/** Closing leads to the welcome screen, for whoever wants to sign in another way. */
const header = () =>
  renderNavigationHeader({ headerRight: <CloseButton onPress={() => void signOut()} /> });

export const PasscodeSignInStack = () => (
  <Stack.Navigator screenOptions={{ header, orientation: 'portrait' }}>
    <Stack.Screen name="PasscodeSignIn" component={PasscodeSignInScreen} />
  </Stack.Navigator>
);
