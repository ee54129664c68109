/** Paying bills. */
export const billPayScreens = {};
