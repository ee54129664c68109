import { useEffect, useEffectEvent, useState } from 'react';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { useSignInNavigation } from '../hooks/useSignInNavigation';
import type { SignInRoutes } from '../routes';
import { isLastFourStatus, toLastFourAnswer } from './lastFourSteps';
import { usePasscodeReset } from './usePasscodeReset';
import './strings';

const logger = baseLogger.extend('PasscodeReset');

type Options = SignInRoutes['PasscodeResetStart'] & {
  navigation: Pick<ReturnType<typeof useSignInNavigation>, 'dispatch'>;
};

export function useLastFourStep({ status, decisionId, navigation }: Options) {
  const [isLoading, setIsLoading] = useState(false);
  const [apiErrorText, setApiErrorText] = useState<string>();
  const reset = usePasscodeReset({ navigation, setIsLoading });
  const isKnown = isLastFourStatus(status);

  const refuse = useEffectEvent(() => {
    logger.error('PasscodeResetStart: Invalid status', { status });
    reset.navigateOnStatus();
  });
  useEffect(() => {
    if (!isKnown) refuse();
  }, [isKnown]);

  const submit = async (digits: string) => {
    if (!isKnown) return;
    setApiErrorText(undefined);
    logger.info('PasscodeResetStart: schema data');
    try {
      const answer = toLastFourAnswer(status, digits);
      const step = await reset.submitPasscodeResetStepUp({ decision_id: decisionId, ...answer });
      // The same proof again is a refusal; another one is the next step.
      if (step.status === status) setApiErrorText(templateTs1('passcodeResetLastFourError'));
      else reset.navigateOnStatus(step);
    } catch (error) {
      logger.error('PasscodeResetStart: Error submitting passcode reset step up', { error });
      reset.navigateOnStatus();
    }
  };
  return { submit, isLoading, apiErrorText };
}
