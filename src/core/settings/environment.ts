import { isWeb } from '@/platform/os';
import { readLaunchArguments } from '@/platform/readLaunchArguments';
import { optional } from './settings';

type AppEnvironment = 'production' | 'production-experiment' | 'staging' | 'development';

/** A build that doesn't say what it is counts as production, where nothing can be steered from outside. */
const appEnvironment: AppEnvironment = environmentFrom(process.env.EXPO_PUBLIC_APP_ENV);

export const isProd = () => appEnvironment === 'production';
export const isDev = () => appEnvironment === 'development';
export const isStaging = () => appEnvironment === 'staging';
export const isProdExp = () => appEnvironment === 'production-experiment';

/** Whether real customers use this build. */
export const isCustomerBuild = isProd() || isProdExp();

const launchArguments = isCustomerBuild ? {} : readLaunchArguments();

/** The small web build that runs inside a partner's page. */
export const isSlimWeb = () => isWeb() && optional.SLIM_WEB === 'true';

/** A value the test harness started the app with; builds for customers have none. */
export function getLaunchArgument<T = string>(name: string): T | undefined {
  return launchArguments[name] as T | undefined;
}

/** Whether the back end is the stand-in on this machine. */
export const isNonProdWithWiremockPort = () => getLaunchArgument('wiremockPort') !== undefined;

/** The address of one service of the stand-in back end, when the app was started with one. */
export function standInUrl(path: string): string | undefined {
  if (!isNonProdWithWiremockPort()) return undefined;
  return `http://localhost:${getLaunchArgument('wiremockPort')}${path}`;
}

/**
 * The same for a partner whose own software the app brings along. `partners=real` leaves the stand-in out, so that a
 * test can play the firm behind that software.
 */
export const playedPartnerUrl = (path: string): string | undefined =>
  getLaunchArgument('partners') === 'real' ? undefined : standInUrl(path);

function environmentFrom(name: string | undefined): AppEnvironment {
  switch (name) {
    case 'production':
    case 'production-experiment':
    case 'staging':
    case 'development':
      return name;
    default:
      return __DEV__ ? 'development' : 'production';
  }
}
