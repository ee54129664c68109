import type { PosLoanPages } from '../screens';

export const offerScreens: PosLoanPages = {};
