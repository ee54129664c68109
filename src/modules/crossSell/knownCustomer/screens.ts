import type { CrossSellScreens } from '../stack/screens';

export const knownCustomerScreens: CrossSellScreens = {};
