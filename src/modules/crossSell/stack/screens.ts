import type { ApplicationPages } from '@/components/onboarding/ApplicationStack';
import type { CrossSellRoutes } from '../routes';

/**
 * - `creditBuilder`: the offer that credit score opens too, and is gone back to.
 * - `creditScore`: how customers get theirs; it leads back to where they came from.
 * - `nextOffer`: something more for those who have the account.
 */
type OwnHeader = 'creditBuilder' | 'creditScore' | 'nextOffer';

/** The screens of one part of the offer, as the stack takes them in. */
export type CrossSellScreens = Partial<ApplicationPages<CrossSellRoutes, OwnHeader>>;
