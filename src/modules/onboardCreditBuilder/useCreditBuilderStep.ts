import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useUninterrupted } from '@/core/loader/useUninterrupted';
import { baseLogger } from '@/core/logger/baseLogger';
import type { CreditBuilderApplication } from '@/domain/creditBuilder/onboarding/endpoints';
import { useCreditBuilderDecision } from '@/domain/creditBuilder/onboarding/useCreditBuilderDecision';
import type { CreditBuilderOnboardingRoutes } from './routes';
import { findHost, useNextCreditBuilderPage } from './useNextCreditBuilderPage';

const logger = baseLogger.extend('Onboarding');

type Options = {
  loadingText: string;
  maxSeconds?: number;
  /** What ends the wait; a decision, unless it says otherwise. */
  isOver?: (application: CreditBuilderApplication) => boolean;
};

/**
 * Gives what a page's button does: it sends something, once however often it is pressed, waits for what
 * becomes of the application, and opens the page for that. `send` tells whether there is anything to wait for.
 */
export function useCreditBuilderStep({ loadingText, maxSeconds, isOver }: Options) {
  const navigation = useNavigation<NavigationProp<CreditBuilderOnboardingRoutes>>();
  const awaitDecision = useCreditBuilderDecision({ maxSeconds });
  const openNext = useNextCreditBuilderPage();
  const { run, isBusy } = useUninterrupted({
    loadingText: { title: loadingText },
    iconColor: 'productCreditBuilderPrimary',
  });

  const send = (task: () => Promise<boolean>) =>
    run(async () => {
      try {
        const application = (await task()) && (await awaitDecision(isOver));
        if (application) openNext(application);
      } catch (error) {
        logger.error('A step of the credit builder application failed', { error });
        navigation.navigate('CreditBuilderGenericErrorScreen', {
          hostScreen: findHost(navigation.getState()),
        });
      }
    });
  return { run: send, isBusy };
}
