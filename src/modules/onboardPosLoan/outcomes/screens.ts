import type { PosLoanPages } from '../screens';

export const outcomeScreens: PosLoanPages = {};
