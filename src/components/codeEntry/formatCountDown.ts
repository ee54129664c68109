/** "1:05" for 65 seconds. */
export const formatCountDown = (seconds: number): string =>
  `${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`;
