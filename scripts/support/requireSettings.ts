import { needed, neededInBrowsers, neededOnPhones } from '../../src/core/settings/settings.ts';
import { UserError } from './UserError.ts';

const ENVIRONMENTS = ['production', 'production-experiment', 'staging', 'development'];

/** A build that doesn't say for whom it is goes to customers. */
function isForCustomers() {
  const environment = process.env.EXPO_PUBLIC_APP_ENV || 'production';
  if (ENVIRONMENTS.includes(environment)) return environment.startsWith('production');
  throw new UserError(
    `EXPO_PUBLIC_APP_ENV is "${environment}". Known: ${ENVIRONMENTS.join(', ')}.`,
  );
}

/** Stops a build for customers that would lead them to made-up addresses. */
export function requireSettings(platform: string | undefined) {
  if (!isForCustomers()) return;
  const names = Object.keys({
    ...needed,
    ...(platform === 'web' ? neededInBrowsers : neededOnPhones),
  });
  const missing = names
    .map((name) => `EXPO_PUBLIC_${name}`)
    .filter((name) => !process.env[name]?.trim() || /\.example\b/.test(process.env[name]));
  if (missing.length === 0) return;
  throw new UserError(
    `A build for customers needs these settings, which src/core/settings/settings.ts explains:\n  ${missing.join('\n  ')}`,
  );
}
