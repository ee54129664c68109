import { appAddress } from '../../scripts/support/appAddress.ts';

/** The address of the app under test, with the stand-in's port in it, as `npm start` prints it. */
export function appUrl(): string {
  const { APP_URL, STAND_IN_URL } = process.env;
  if (APP_URL) return APP_URL;
  if (!STAND_IN_URL) throw new Error('No app to test: Playwright started no server.');
  return appAddress(STAND_IN_URL, { wiremockPort: new URL(STAND_IN_URL).port });
}

/** The stand-in back end that the app under test talks to. */
export function standInUrl(): string {
  const port = new URL(appUrl()).searchParams.get('wiremockPort');
  if (!port) throw new Error('APP_URL needs ?wiremockPort=…, as npm start prints it.');
  return `http://localhost:${port}`;
}
