import { STAND_IN_PATHS } from '../../src/core/api/constants/standInPaths.ts';
import { addresses } from '../../src/core/settings/settings.ts';

/** The stand-in's other address. Under the first one, the built app's page may ask for anything. */
const HOST = '127.0.0.1';

/** Leads to the stand-in as to a partner. */
export const asPartner = (address: string): string => address.replace('localhost', HOST);

const play = (path = '') => `http://${HOST}:*${path}`;

/** Where hosts that the content policy allows are played, in its words. */
export const PLAYED_HOSTS = {
  'https://*.ctfassets.net': play(`${STAND_IN_PATHS.CONTENT}/files/`),
  'https://*.amazonaws.com': play(`${STAND_IN_PATHS.CHAT}/uploads/`),
  'https://*.getpinwheel.com': play(`${STAND_IN_PATHS.PAYROLL_SWITCHING}/`),
  [new URL(addresses.GROVANE_COM_MAIN_URL).origin]: play(),
};
