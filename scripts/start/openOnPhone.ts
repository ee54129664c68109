import { join } from 'node:path';
import { getConfig } from 'expo/config';
import type { Run } from '../support/run.ts';

export type Phone = 'android' | 'ios';

/** Where a build under development asks for the app's code. */
export const PHONE_PORT = 8081;

/** Builds the app, installs it on the phone that is connected, and starts it there with its launch arguments. */
export async function openOnPhone(phone: Phone, run: Run, launchArguments: Record<string, string>) {
  const { exp } = getConfig('.');
  const words = Object.entries(launchArguments);
  await run('expo', [`run:${phone}`, '--no-bundler']);
  if (phone === 'ios') {
    const app = exp.ios?.bundleIdentifier ?? '';
    const options = words.flatMap(([name, value]) => [`-${name}`, value]);
    // It runs already, without them.
    const launch = ['simctl', 'launch', '--terminate-running-process', 'booted', app];
    return run('xcrun', [...launch, ...options]);
  }
  const { ANDROID_HOME } = process.env;
  const adb = ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools', 'adb') : 'adb';
  // To the phone, localhost is the phone itself.
  for (const port of [PHONE_PORT, launchArguments.wiremockPort])
    await run(adb, ['reverse', `tcp:${port}`, `tcp:${port}`]);
  const extras = words.flatMap(([name, value]) => ['--es', name, quote(value)]);
  const activity = `${exp.android?.package}/.MainActivity`;
  return run(adb, ['shell', 'am', 'start', '-S', '-n', activity, ...extras]);
}

/** The phone's shell reads the arguments once more. */
const quote = (value: string) => `'${value.replaceAll("'", String.raw`'\''`)}'`;
