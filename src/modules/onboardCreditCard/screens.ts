import { setStackScreens } from '@/core/navigation/hasRoute';
import { endingScreens } from './endings/screens';
import { identityScreens } from './identity/screens';
import { offerScreens } from './offer/screens';
import { questionScreens } from './questions/screens';
import type { CreditCardInAppScreens } from './stack/screens';

/** Every page on which a customer applies for the credit card. */
export const creditCardInAppScreens: CreditCardInAppScreens = {
  ...offerScreens,
  ...identityScreens,
  ...questionScreens,
  ...endingScreens,
};

// Told before the stack itself loads: many places ask whether what they offer is there.
setStackScreens('CreditCardInAppOnboarding', Object.keys(creditCardInAppScreens));
