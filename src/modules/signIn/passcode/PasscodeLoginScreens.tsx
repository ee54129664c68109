/*
 * Sets up the shared passcode page for a plain login and for a sign-up that met an existing
 * account. Each screen supplies its own title, subtitle and callback for what follows signing in;
 * the page does the rest.
 */
import { PasscodeLoginPage } from '@/components/codeEntry/passcode/PasscodeLoginPage';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOpenAccount } from '../useOpenAccount';
import { useRouteByUserStatus } from '../useRouteByUserStatus';
import '../strings';

export const LoginWithPasscodeScreen = () => (
  <PasscodeLoginPage
    title={templateTs1('loginWithPasscodeTitle')}
    subtitle={templateTs1('loginWithPasscodeSubtitle')}
    onSignedIn={useOpenAccount()}
  />
);

/**
 * Handed to the routing hook along with the done text, so its messages can be told from those of
 * other sign-in flows.
 */
const logger = baseLogger.extend('ExistingAccount');

/** For whoever signs up with a phone number or e-mail that already has an account. */
export const ExistingAccountScreen = () => (
  <PasscodeLoginPage
    title={templateTs1('existingAccountTitle')}
    subtitle={templateTs1('existingAccountSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger, done: 'passcode entered' })}
  />
);
