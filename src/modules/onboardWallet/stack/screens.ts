import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import type { WalletOnboardingRoutes } from '../routes';

/**
 * - `page`: one of the app's own beside the steps. Closing asks first.
 * - `checkoutStep`: one of the questions in a partner's checkout, where the welcome offer shows too.
 * - `checkout`: another page there. The checkout hears of whoever leaves.
 * - `declined`: the same for whoever was declined.
 */
type OwnHeader = 'page' | 'checkoutStep' | 'checkout' | 'declined';

/** The screens of one way into the wallet, as the stack takes them in. */
export type WalletOnboardingScreens = Partial<ApplicationPages<WalletOnboardingRoutes, OwnHeader>>;

/** On one's own: the name, the phone number, the ways to be reached, and the passcode. */
export const ORGANIC_STEPS = { name: 0, phone: 1, contact: 2, passcode: 3 };

/** In the checkout the partner may have told the name, and not everybody is asked who they are. */
export const CHECKOUT_STEPS = { name: 0, contact: 1, identity: 2, passcode: 3, card: 4 };
