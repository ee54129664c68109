import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import type { CreditScoreProfileRoutes } from '@/modules/onboardCreditScore/routes';
import type { OnboardingRoutes } from '../routes';

/**
 * - `signUp`: the phone number and its code. Nothing is lost yet, so that it is closed at once.
 * - `beforeProduct`: a step of those who may not have chosen a product yet.
 * - `frontDoor`, `frontDoorV2`: the choice of a product.
 * - `identityCheck`: can be put off by who has a card already.
 * - `creditScore`: a question for the credit score, also to customers of other products.
 * - `accountOpen`: what is left to do for a new account can be skipped.
 * - `existingUser`: the visit ended with the account that the customer had.
 */
type OwnHeader =
  | 'signUp'
  | 'beforeProduct'
  | 'frontDoor'
  | 'frontDoorV2'
  | 'identityCheck'
  | 'creditScore'
  | 'accountOpen'
  | 'existingUser';

export type OnboardingPages = ApplicationPages<
  OnboardingRoutes & CreditScoreProfileRoutes,
  OwnHeader
>;

/** The screens of one part of onboarding, as the stack takes them in. */
export type OnboardingScreens = Partial<OnboardingPages>;
