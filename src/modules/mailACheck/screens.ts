/** Sending somebody a check by mail. */
export const mailACheckScreens = {};
