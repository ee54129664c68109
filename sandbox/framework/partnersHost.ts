import { STAND_IN_PATHS } from '../../src/core/api/constants/standInPaths.ts';

/** The stand-in's other address. Under the first one, the built app's page may ask for anything. */
const HOST = '127.0.0.1';

/** Where files lie here that customers get from partners' hosts, or send there. */
const FILES = {
  'https://*.ctfassets.net': `${STAND_IN_PATHS.CONTENT}/files/`,
  'https://*.amazonaws.com': `${STAND_IN_PATHS.CHAT}/uploads/`,
} as const;

/** In the words of a content policy. */
export const PLAYED_HOSTS = Object.fromEntries(
  Object.entries(FILES).map(([host, path]) => [host, `http://${HOST}:*${path}`]),
);

/** The address of a file there, without a scheme. */
export const partnersFile = (headers: Headers, host: keyof typeof FILES, name: string): string =>
  `//${headers.get('host')?.replace('localhost', HOST)}${FILES[host]}${name}`;
