/** Part of the pay earned so far, before payday. */
export const fennixScreens = {};
