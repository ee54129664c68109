import type { PosLoanPages } from '../screens';

export const inStoreScreens: PosLoanPages = {};
