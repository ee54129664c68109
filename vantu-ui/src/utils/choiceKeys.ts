/** Phones press every focused control by themselves. */
export const choiceKeys = {};
