import type { PosLoanPages } from '../screens';

export const prequalScreens: PosLoanPages = {};
