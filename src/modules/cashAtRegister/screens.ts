/** Cash in and out at a store's register. */
export const cashAtRegisterScreens = {};
