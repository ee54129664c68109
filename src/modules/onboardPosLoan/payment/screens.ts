import type { PosLoanPages } from '../screens';

export const paymentScreens: PosLoanPages = {};
