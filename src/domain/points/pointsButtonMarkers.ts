/** "true" from when a power-up is switched on until the points button has celebrated it. */
export const powerUpCelebrationKey = (userId: string) =>
  `${userId}:SEEN_POWER_UP_POINTS_BUTTON_ANIMATION`;

/** "true" once the customer was introduced to points. */
export const pointsIntroductionKey = (userId: string) =>
  `${userId}:SEEN_POINTS_REWARDS_INTERSTITIAL`;
