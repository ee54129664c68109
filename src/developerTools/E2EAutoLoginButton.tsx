import { StyleSheet } from 'react-native';
import { Box } from 'vantu-ui/atoms/Box';
import { Button } from 'vantu-ui/molecules/button/Button';
import type { Auth0Token } from '@/core/auth/Auth0Token';
import { baseLogger } from '@/core/logger/baseLogger';
import { setSession } from '@/core/session/setSession';
import { getLaunchArgument, isDev } from '@/core/settings/environment';
import { signIn } from '@/core/signIn/signIn';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppSelector } from '@/core/store/hooks';

const logger = baseLogger.extend('Detox auto login');

/** Signs in with the token that a test of the phone app was started with. */
export function E2EAutoLoginButton() {
  const isSignedOut = useAppSelector(selectSignInStatus) === 'signedOut';
  if (!isSignedOut || !isDev() || !getLaunchArgument('detoxAutoLogin')) return null;
  return (
    <Box style={styles.corner}>
      <Button
        color="black"
        size="small"
        onPress={logIn}
        analytics={['WelcomeScreenDetoxAutoLogInButton']}
        testID="welcome-screen-detox-auto-log-in-button"
      >
        Detox Auto login
      </Button>
    </Box>
  );
}

async function logIn() {
  const given = getLaunchArgument<Auth0Token>('e2eToken');
  if (!given) return;
  const session = await setSession(given, given.refreshToken);
  // Of a session, all but whose it is and how long it lasts opens the account.
  const { userId, enrollments, expirationTime } = session;
  logger.info(`e2e session: ${JSON.stringify({ userId, enrollments, expirationTime })}`);
  await signIn();
}

const styles = StyleSheet.create({ corner: { position: 'absolute', top: 48, right: 16 } });
