/*
 * Shows a confetti dialog for the opened account. The hook only prepares it: nothing appears until
 * the returned function is called, which `useAcceptCreditBuilder` does after it has set off for
 * the landing page.
 */
import { useCelebration } from '@/core/celebrations/useCelebration';
import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/**
 * Names both the celebration and the event in the button's analytics, so the two stay in step.
 */
const EVENT = 'CREDIT_BUILDER_ONBOARDED';

/** Gives a function that celebrates the new account. */
export function useCreditBuilderSuccessCelebration() {
  const { show } = useCelebration();
  return () =>
    show({
      eventName: EVENT,
      showConfetti: true,
      confettiType: 'pink',
      dialogContent: {
        title: templateTs1('creditBuilderOnboardingSuccessTitle'),
        body: templateTs1('creditBuilderOnboardingSuccessText'),
        mainButton: templateTs1('done'),
        mainButtonAnalytics: [
          'CelebratoryScreenCTA',
          { CelebratoryEvent: EVENT, CelebratoryScreenButton: 'Done' },
        ],
        product: 'CreditBuilder',
        testID: 'credit-builder-onboarding-success-modal',
      },
    });
}
