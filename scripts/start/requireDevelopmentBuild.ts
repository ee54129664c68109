import { UserError } from '../support/UserError.ts';

/** Builds for customers take no launch arguments, so they could never reach the stand-in back end. */
export function requireDevelopmentBuild() {
  const environment = process.env.EXPO_PUBLIC_APP_ENV ?? 'development';
  if (!['development', 'staging'].includes(environment)) {
    throw new UserError(
      `EXPO_PUBLIC_APP_ENV is "${environment}"; npm start works with development or staging.`,
    );
  }
}
