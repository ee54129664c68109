import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useOneAtATime } from '@/core/hooks/useOneAtATime';
import { useLoader } from '@/core/loader/useLoader';
import { baseLogger } from '@/core/logger/baseLogger';
import { useCreditBuilderDecision } from '@/domain/creditBuilder/onboarding/useCreditBuilderDecision';
import type { CreditBuilderOnboardingRoutes } from './routes';
import { findHost, useNextCreditBuilderPage } from './useNextCreditBuilderPage';

const logger = baseLogger.extend('Onboarding');

type Options = { loadingText: string; maxSeconds?: number };

/**
 * Gives what a page's button does: it sends something, once however often it is pressed, waits for what
 * becomes of the application, and opens the page for that. `send` tells whether there is anything to wait for.
 */
export function useCreditBuilderStep({ loadingText, maxSeconds }: Options) {
  const navigation = useNavigation<NavigationProp<CreditBuilderOnboardingRoutes>>();
  const runAlone = useOneAtATime();
  const awaitDecision = useCreditBuilderDecision({ maxSeconds });
  const openNext = useNextCreditBuilderPage();
  const [isBusy, setIsBusy] = useState(false);
  useLoader({
    isLoading: isBusy,
    loadingText: { title: loadingText },
    iconColor: 'productCreditBuilderPrimary',
  });

  const run = (send: () => Promise<boolean>) =>
    runAlone(async () => {
      setIsBusy(true);
      try {
        const application = (await send()) && (await awaitDecision());
        if (application) openNext(application);
      } catch (error) {
        logger.error('A step of the credit builder application failed', { error });
        navigation.navigate('CreditBuilderGenericErrorScreen', {
          hostScreen: findHost(navigation.getState()),
        });
      }
      setIsBusy(false);
    });
  return { run, isBusy };
}
