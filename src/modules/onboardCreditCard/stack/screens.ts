import type { ScreenEntry } from '@/core/navigation/ScreenEntry';
import type { CreditCardInAppOnboardingRoutes } from '../routes';
import type { CreditCardHeader } from './creditCardHeaders';

/** The screens of one part of the application, as the stack takes them in. */
export type CreditCardInAppScreens = Partial<
  Record<keyof CreditCardInAppOnboardingRoutes, ScreenEntry<CreditCardHeader>>
>;
