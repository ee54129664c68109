import { setStackScreens } from '@/core/navigation/hasRoute';
import { applicationScreens } from './application/screens';
import { knownCustomerScreens } from './knownCustomer/screens';
import { offerScreens } from './offers/screens';
import type { CrossSellScreens } from './stack/screens';

/** Every screen that leads customers of another product to a checking account. */
export const crossSellScreens: CrossSellScreens = {
  ...offerScreens,
  ...applicationScreens,
  ...knownCustomerScreens,
};

// Told before the stack itself loads: many places ask whether what they offer is there.
setStackScreens('CrossSell', Object.keys(crossSellScreens));
