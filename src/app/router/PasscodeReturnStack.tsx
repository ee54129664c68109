import { CloseButton } from '@/core/header/headerButtons';
import { renderNavigationHeader } from '@/core/header/navigationHeader';
import { lazyScreen } from '@/core/navigation/lazyScreen';
import { makeStack } from '@/core/navigation/makeStack';
import { signOut } from '@/core/signIn/leaveSession';
import { PasscodeSignInScreen } from '@/modules/signIn/returning/PasscodeSignInScreen';
import type { PasscodeSignInRoutes } from '@/modules/signIn/routes';

const supportSignIn = () => import('@/modules/signIn/support/supportSignInScreens');

/** Closing leads to the welcome screen, for whoever wants to sign in another way. */
const header = () =>
  renderNavigationHeader({ headerRight: <CloseButton onPress={() => void signOut()} /> });

/** A customer who comes back: the passcode, or support for whoever has forgotten it. */
export const PasscodeReturnStack = makeStack<PasscodeSignInRoutes>({
  PasscodeSignIn: { screen: PasscodeSignInScreen, options: { header } },
  StartPhonePasswordlessSupport: lazyScreen(supportSignIn, 'StartPhonePasswordlessSupportScreen'),
  CompletePhonePasswordlessSupport: lazyScreen(
    supportSignIn,
    'CompletePhonePasswordlessSupportScreen',
  ),
  CompleteEmailPasswordlessSupport: lazyScreen(
    supportSignIn,
    'CompleteEmailPasswordlessSupportScreen',
  ),
  SupportChatAuth: lazyScreen(
    () => import('@/modules/supportChat/signedOut/SupportChatAuthScreen'),
    'SupportChatAuthScreen',
  ),
});
