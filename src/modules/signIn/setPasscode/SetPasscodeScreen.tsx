import { PasscodeChoicePage } from '@/components/codeEntry/passcode/PasscodeChoicePage';
import { use2StepSetAuth0PasscodeForm } from '@/components/codeEntry/passcode/use2StepSetAuth0PasscodeForm';
import { useBackToWelcomeDialog } from '@/components/codeEntry/useBackToWelcomeDialog';
import { baseLogger } from '@/core/logger/baseLogger';
import { useRouteByUserStatus } from '../useRouteByUserStatus';

const logger = baseLogger.extend('Onboarding');

export function SetPasscodeScreen() {
  const form = use2StepSetAuth0PasscodeForm({
    onSuccess: useRouteByUserStatus({ logger, done: 'passcode set' }),
    onError: useBackToWelcomeDialog('SetPasscodeScreenErrorModal'),
  });
  return <PasscodeChoicePage {...form} />;
}
