import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRouteByUserStatus } from '../hooks/useRouteByUserStatus';
import { PasscodeLoginPage } from '../passcode/PasscodeLoginPage';
import './strings';

const logger = baseLogger.extend('ExistingAccount');

/** For whoever signs up with a phone number or e-mail that already has an account. */
export const ExistingAccountScreen = () => (
  <PasscodeLoginPage
    title={templateTs1('existingAccountTitle')}
    subtitle={templateTs1('existingAccountSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger, done: 'passcode entered' })}
  />
);
