/** The device-risk service has no software for browsers here: the page says itself what tells this browser from others. */
export async function getBlackbox(): Promise<string> {
  const { userAgent, language, platform, hardwareConcurrency } = navigator;
  const { width, height, colorDepth } = screen;
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  const text = JSON.stringify({
    userAgent,
    language,
    platform,
    hardwareConcurrency,
    timeZone,
    at: Date.now(),
    width,
    height,
    colorDepth,
  });
  return btoa(String.fromCharCode(...new TextEncoder().encode(text)));
}
