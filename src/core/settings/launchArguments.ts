import { readLaunchArguments } from '@/platform/launchArguments/readLaunchArguments';
import { appEnvironment } from './appEnvironment';

const launchArguments = appEnvironment === 'production' ? {} : readLaunchArguments();

/** A value the test harness started the app with; production builds have none. */
export function getLaunchArgument<T = string>(name: string): T | undefined {
  return launchArguments[name] as T | undefined;
}
