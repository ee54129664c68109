import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRouteByUserStatus } from '../hooks/useRouteByUserStatus';
import { ExistingAccountVerifySSNBase } from '../taxId/ExistingAccountVerifySSNBase';

const logger = baseLogger.extend('ExistingAccount');

/** For whoever signs up with a phone number or e-mail that has an account without a passcode. */
export const ExistingAccountVerifySSNScreen = () => (
  <ExistingAccountVerifySSNBase
    title={templateTs1('existingAccountVerifyTaxIdTitle')}
    subtitle={templateTs1('existingAccountVerifyTaxIdSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger, done: 'tax id verified' })}
  />
);
