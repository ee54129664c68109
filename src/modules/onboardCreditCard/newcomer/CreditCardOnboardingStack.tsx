import { AuthForOnboardingProvider } from '@/components/onboarding/auth/AuthForOnboardingProvider';
import { selectIsWelcomeScreenEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectCreditCardApplicationFlow,
  selectCreditCardEntryPoint,
} from '@/domain/creditCard/application/applicationSelectors';
import { useSignOutOnPageHide } from '@/domain/onboarding/useSignOutOnPageHide';
import { CreditCardApplicationStack } from '../stack/CreditCardApplicationStack';
import { newcomerScreens, PHONE_STEP } from './screens';
import { useOnboardingComplete } from './useOnboardingComplete';

/** Who closes the page of a decision hasn't cancelled: a partner's page hears what was decided. */
const ENDINGS: Partial<Record<string, keyof ReturnType<typeof useOnboardingComplete>>> = {
  CreditCardOnboardingAcceptedScreen: 'onAccountCreated',
  CreditCardOnboardingDeclinedScreen: 'onDeclined',
  CreditCardOnboardingCallStepUpScreen: 'onCallStepUp',
};

/** People who aren't signed in apply for the credit card. */
export function CreditCardOnboardingStack() {
  const complete = useOnboardingComplete();
  const flow = useAppSelector(selectCreditCardApplicationFlow);
  const entryPoint = useAppSelector(selectCreditCardEntryPoint);
  const hasProvenNumber = useAppSelector(selectIsWelcomeScreenEntryPoint);
  useSignOutOnPageHide(entryPoint === 'ecom');
  // Whom a letter or a partner sends has mostly given a name there, so that both are one step.
  const isOrganic = flow === 'PRE_QUALIFICATION' && entryPoint === 'organic';
  return (
    <AuthForOnboardingProvider>
      <CreditCardApplicationStack
        pages={newcomerScreens}
        leave={({ route }) => void complete[ENDINGS[route.name] ?? 'onCancelled']()}
        testID="credit-card-onboarding-navigation-header-title"
        bars={{
          skippedSteps: isOrganic && !hasProvenNumber ? [] : [PHONE_STEP],
          product: 'CreditCard',
          testID: 'credit-card-onboarding-progress-bar',
        }}
      />
    </AuthForOnboardingProvider>
  );
}
