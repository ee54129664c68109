/*
 * Asks for the tax ID and then routes by account status. Naming that proof as done makes a
 * repeated demand for it end in an error, not a loop.
 */
import { VerifyTaxIdPage } from '@/components/codeEntry/taxId/VerifyTaxIdPage';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRouteByUserStatus } from '../useRouteByUserStatus';

const logger = baseLogger.extend('Onboarding');

export const VerifyTaxIdScreen = () => (
  <VerifyTaxIdPage
    title={templateTs1('verifyTaxIdTitle')}
    subtitle={templateTs1('verifyTaxIdSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger, done: 'tax id verified' })}
  />
);
