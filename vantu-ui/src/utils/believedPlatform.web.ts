import type { PlatformName } from './platformName';

const STORAGE_KEY = 'platform';

const isPlatform = (value: string | null): value is PlatformName =>
  value === 'android' || value === 'ios' || value === 'web';

// Storage throws where the browser blocks it; the page then forgets the choice when it moves on.
function remembered(): string | null {
  try {
    return window.sessionStorage.getItem(STORAGE_KEY);
  } catch {
    return null;
  }
}

function remember(platform: PlatformName) {
  try {
    window.sessionStorage.setItem(STORAGE_KEY, platform);
  } catch {}
}

function readPlatform(): PlatformName {
  if (process.env.EXPO_PUBLIC_APP_ENV === 'production') return 'web';
  const asked = new URLSearchParams(window.location.search).get('platform');
  if (isPlatform(asked)) {
    remember(asked);
    return asked;
  }
  const earlier = remembered();
  return isPlatform(earlier) ? earlier : 'android';
}

/** Outside production the app in a browser takes itself for a phone, so that phone flows can be tried there. */
export const believedPlatform = readPlatform();
