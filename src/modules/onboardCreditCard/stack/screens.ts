import type { CreditCardInAppOnboardingRoutes } from '../routes';
import type { CreditCardPages } from './CreditCardApplicationStack';

/** The screens of one part of the application, as the stack takes them in. */
export type CreditCardInAppScreens = Partial<CreditCardPages<CreditCardInAppOnboardingRoutes>>;
