import { readLaunchArguments } from '@/platform/launchArguments/readLaunchArguments';
import { isCustomerBuild } from './appEnvironment';

const launchArguments = isCustomerBuild ? {} : readLaunchArguments();

/** A value the test harness started the app with; builds for customers have none. */
export function getLaunchArgument<T = string>(name: string): T | undefined {
  return launchArguments[name] as T | undefined;
}
