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

/** A build for customers is what it is, and any that isn't said to be for testers counts as theirs. */
function mayPretend(): boolean {
  const environment = process.env.EXPO_PUBLIC_APP_ENV;
  return environment ? ['staging', 'development'].includes(environment) : __DEV__;
}

function readPlatform(): PlatformName {
  if (!mayPretend()) return 'web';
  const query = new URLSearchParams(window.location.search);
  // Only the first of these names gets past the development server.
  const asked = query.get('playedPlatform') ?? query.get('platform');
  if (isPlatform(asked)) {
    remember(asked);
    return asked;
  }
  const earlier = remembered();
  return isPlatform(earlier) ? earlier : 'android';
}

/** In our own builds the app in a browser takes itself for a phone, so that phone flows can be tried there. */
export const believedPlatform = readPlatform();
