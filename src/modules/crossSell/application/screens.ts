import type { CrossSellScreens } from '../stack/screens';

export const applicationScreens: CrossSellScreens = {};
