import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import type { PosLoanOnboardingScreens } from '@/domain/posLoan/routes';

/**
 * - `generic`: closing asks first, where the partner's page has a close button.
 * - `profile`: the same, also at the till.
 * - `prequal`: asks how much one could borrow, without a close button.
 * - `inStore`: at the till, without a close button.
 * - `closing`: lies over the page that opened it, and is closed at once.
 */
type OwnHeader = 'generic' | 'profile' | 'prequal' | 'inStore' | 'closing';

/** The pages of one part of the application, as the stack takes them in. */
export type PosLoanPages = Partial<ApplicationPages<PosLoanOnboardingScreens, OwnHeader>>;
