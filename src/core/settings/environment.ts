import { appEnvironment } from './appEnvironment';
import { getLaunchArgument } from './launchArguments';

export const isProd = () => appEnvironment === 'production';
export const isDev = () => appEnvironment === 'development';
export const isStaging = () => appEnvironment === 'staging';
export const isProdExp = () => appEnvironment === 'production-experiment';

/** Whether the back end is the stand-in on this machine. Customer builds read no arguments at all. */
export const isNonProdWithWiremockPort = () => getLaunchArgument('wiremockPort') !== undefined;
