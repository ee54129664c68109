import type { PosLoanPages } from '../screens';

export const stepUpScreens: PosLoanPages = {};
