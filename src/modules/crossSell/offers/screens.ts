import type { CrossSellScreens } from '../stack/screens';

export const offerScreens: CrossSellScreens = {};
