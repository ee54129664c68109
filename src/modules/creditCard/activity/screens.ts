/** What went over the card, and what it tells of the customer's spending. */
export const activityScreens = {};
