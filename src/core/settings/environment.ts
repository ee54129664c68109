import { appEnvironment } from './appEnvironment';
import { getLaunchArgument } from './launchArguments';

export const isProd = () => appEnvironment === 'production';
export const isDev = () => appEnvironment === 'development';
export const isStaging = () => appEnvironment === 'staging';
export const isProdExp = () => appEnvironment === 'production-experiment';

/** Whether the back end is the stand-in on this machine. */
export const isNonProdWithWiremockPort = () =>
  !isProd() && getLaunchArgument('wiremockPort') !== undefined;
