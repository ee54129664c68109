import { applicationScreens } from './application/screens';
import { creditScoreScreens } from './creditScore/screens';
import { knownCustomerScreens } from './knownCustomer/screens';
import { offerScreens } from './offers/screens';
import type { CrossSellScreens } from './stack/screens';

/** Every screen that leads customers of another product to a checking account. */
export const crossSellScreens: CrossSellScreens = {
  ...offerScreens,
  ...creditScoreScreens,
  ...applicationScreens,
  ...knownCustomerScreens,
};
