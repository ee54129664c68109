import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { SignInRoutes } from './routes';

export const useSignInNavigation = () => useNavigation<NativeStackNavigationProp<SignInRoutes>>();

/** Ends a sign-in that can only be begun anew. */
export function useBackToWelcomeDialog(buttonAnalytics: string) {
  const { showDialog } = useSpeedBumpDialog();
  const { popTo } = useSignInNavigation();
  return () =>
    showDialog({
      header: templateTs1('errorModalDefaultHeader'),
      primaryBody: templateTs1('errorModalDefaultSubheader'),
      primaryButton: {
        text: templateTs1('errorModalDefaultButtonText'),
        analytics: [buttonAnalytics],
        onPress: () => popTo('Welcome'),
      },
    });
}
