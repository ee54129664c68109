/*
 * Gives callers a function that tells the customer the session has ended and offers a button back
 * to the welcome page. Nothing is left when the dialog opens; the screens are popped only when
 * that button is pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { useSpeedBumpDialog } from '@/core/dialogs/useSpeedBumpDialog';
import { popStackAndReturnToWelcomePage } from '@/core/header/leaveScreen';
import { explainEndedSession } from '@/core/signIn/leaveSession';
import { templateTs1 } from '@/core/strings/templateTs1';

/** Ends a sign-in that can only be begun anew. */
export function useBackToWelcomeDialog(buttonAnalytics: string) {
  const { showDialog } = useSpeedBumpDialog();
  const navigation = useNavigation();
  return () => {
    const { headerText, subheaderText } = explainEndedSession();
    showDialog({
      header: headerText,
      primaryBody: subheaderText,
      primaryButton: {
        text: templateTs1('errorModalDefaultButtonText'),
        analytics: [buttonAnalytics],
        onPress: () => popStackAndReturnToWelcomePage(navigation),
      },
    });
  };
}
