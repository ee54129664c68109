const BEGIN = 21 * 60;
const END = 8 * 60 + 15;

/** From 9 pm until 8:15 am by the device's clock. */
export function isInQuietHours(time: Date): boolean {
  const minutes = time.getHours() * 60 + time.getMinutes();
  return minutes >= BEGIN || minutes < END;
}
