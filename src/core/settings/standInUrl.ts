import { isNonProdWithWiremockPort } from './environment';
import { getLaunchArgument } from './launchArguments';

/** The address of one service of the stand-in back end, when the app was started with one. */
export function standInUrl(path: string): string | undefined {
  if (!isNonProdWithWiremockPort()) return undefined;
  return `http://localhost:${getLaunchArgument('wiremockPort')}${path}`;
}
