/** One savings pocket, and what can be changed about it. */
export const pocketScreens = {};
