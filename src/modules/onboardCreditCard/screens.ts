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
