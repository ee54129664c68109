import { blackboxOf } from './blackboxOf';

/** The device-risk service has no software for browsers here: the page says itself what tells this browser from others. */
export async function getBlackbox(): Promise<string> {
  const { userAgent, language, platform, hardwareConcurrency } = navigator;
  const { width, height, colorDepth } = screen;
  const { timeZone } = Intl.DateTimeFormat().resolvedOptions();
  return blackboxOf({
    userAgent,
    language,
    platform,
    hardwareConcurrency,
    timeZone,
    width,
    height,
    colorDepth,
  });
}
