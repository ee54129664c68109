/** A new card. */
export const activationScreens = {};
