import {
  addresses,
  hosts,
  names,
  neededInBrowsers,
  neededOnPhones,
  pages,
} from '../../src/core/settings/settings.ts';

const needed = {
  ...addresses,
  ...pages,
  ...hosts,
  ...names,
  ...neededOnPhones,
  ...neededInBrowsers,
};
const madeUp = Object.entries(needed).map(([name, value]) => [
  `EXPO_PUBLIC_${name}`,
  value.replace(/\.example\b/, '.test') || `the-${name}`,
]);

/** What the tested build for customers is made with. Whoever answers at these hosts stands in `playHosts.ts`. */
export const customersSettings: Record<string, string> = {
  ...Object.fromEntries(madeUp),
  EXPO_PUBLIC_APP_ENV: 'production',
  EXPO_PUBLIC_CARD_SWITHCER_KNOT_ENVIRONMENT: 'production',
  EXPO_PUBLIC_CARD_VAULT_ID: 'tnt1a2b3c4d',
  EXPO_PUBLIC_CARD_VAULT_ENVIRONMENT: 'live',
  EXPO_PUBLIC_DATADOG_SITE: 'datadoghq.com',
};
