/** The flow is the beginning of a longer one, so its progress stands at the first step throughout. */
export const PROGRESS = { step: 0, totalSteps: 5 };
