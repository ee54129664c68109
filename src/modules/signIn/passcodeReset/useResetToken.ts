import { useEffect, useEffectEvent, useState } from 'react';
import { isDeadLinkApiError } from '@/core/api/errors/apiErrorPredicates';
import { useAuthenticationCommandStartPasscodeResetMutation } from '@/core/authUser/passcodeResetCommands';
import { baseLogger } from '@/core/logger/baseLogger';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { useSignInNavigation } from '../hooks/useSignInNavigation';
import { usePasscodeReset } from './usePasscodeReset';
import './strings';

const logger = baseLogger.extend('Passcode Reset');

interface Options {
  resetToken: string;
  navigation: Pick<ReturnType<typeof useSignInNavigation>, 'dispatch' | 'replace'>;
}

/** Finds out whether a token already lets the customer choose a passcode, or what must be proven first. */
export function useResetToken({ resetToken, navigation }: Options) {
  const [state, setState] = useState<'asking' | 'proven' | 'failed'>('asking');
  const [start] = useAuthenticationCommandStartPasscodeResetMutation();
  const { navigateOnStatus } = usePasscodeReset({ navigation, setIsLoading: () => {} });

  const ask = async () => {
    setState('asking');
    try {
      const step = await start({ reset_token: resetToken }).unwrap();
      if (step.status === 'SET_PASSCODE') setState('proven');
      else navigateOnStatus(step);
    } catch (error) {
      logger.error('Unable to start choosing a new passcode', { error });
      if (isDeadLinkApiError(error)) {
        navigation.replace('InvalidMagicLink', { body: templateTs1('passcodeResetDeadLinkBody') });
      } else setState('failed');
    }
  };
  const begin = useEffectEvent(ask);
  useEffect(() => void begin(), []);
  return { isProven: state === 'proven', hasFailed: state === 'failed', retry: () => void ask() };
}
