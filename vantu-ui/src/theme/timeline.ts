/** The shortest connector line below a timeline step. */
export const TIMELINE = { timelineSize: { xl: 24, m: 16 } };
