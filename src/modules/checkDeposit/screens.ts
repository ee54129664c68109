/** Depositing a check by photo. */
export const checkDepositScreens = {};
