import { addStrings } from '@/core/strings/stringTable';

/** One sentence in parts: the second and the fourth are links. */
addStrings({
  grovaneShopperNameDisclaimerPart1: 'By selecting “Next,” you agree to the ',
  grovaneShopperNameDisclaimerPart2: 'Terms of Service',
  grovaneShopperNameDisclaimerPart3: ' and ',
  grovaneShopperNameDisclaimerPart4: 'Privacy Policy.',
});
