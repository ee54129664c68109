/** Making a savings goal, and putting money into it. */
export const goalScreens = {};
