import { selectIsWelcomeScreenEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import {
  selectCreditCardApplicationFlow,
  selectCreditCardEntryPoint,
} from '@/domain/creditCard/application/applicationSelectors';
import { progressOf } from './progress';

export const useNewcomerProgress = () =>
  progressOf({
    flow: useAppSelector(selectCreditCardApplicationFlow),
    entryPoint: useAppSelector(selectCreditCardEntryPoint),
    isFromWelcome: useAppSelector(selectIsWelcomeScreenEntryPoint),
  });
