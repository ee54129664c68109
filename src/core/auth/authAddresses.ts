import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { config } from '@/core/settings/config';
import { standInUrl } from '@/core/settings/environment';

const tenant = `https://${config.AUTH0_MOBILE_DOMAIN}`;

export const AUTH_ADDRESS = standInUrl(STAND_IN_PATHS.AUTH) ?? tenant;
/** Passcodes and last four digits go to a path of their own on the stand-in. */
export const PASSCODE_AUTH_ADDRESS = standInUrl(STAND_IN_PATHS.AUTH_LOGIN) ?? tenant;
