import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import type { InAppLoanRoutes } from './routes';

/**
 * - `nested`: closing leaves the loan's pages for what lies below them.
 * - `closing`: lies over the page that opened it, and is closed at once.
 */
type OwnHeader = 'nested' | 'closing';

/** The pages of one part of the application, as the stack takes them in. */
export type InAppLoanPages = Partial<ApplicationPages<InAppLoanRoutes, OwnHeader>>;
