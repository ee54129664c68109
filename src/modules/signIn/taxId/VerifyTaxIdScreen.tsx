import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useRouteByUserStatus } from '../hooks/useRouteByUserStatus';
import { ExistingAccountVerifySSNBase } from './ExistingAccountVerifySSNBase';
import './strings';

const logger = baseLogger.extend('Onboarding');

export const VerifyTaxIdScreen = () => (
  <ExistingAccountVerifySSNBase
    title={templateTs1('verifyTaxIdTitle')}
    subtitle={templateTs1('verifyTaxIdSubtitle')}
    onSignedIn={useRouteByUserStatus({ logger, done: 'tax id verified' })}
  />
);
