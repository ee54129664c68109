import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { cardPagePaths } from './cardPagePaths';
import { standInUrl } from './environment';
import { fixedPages, website } from './fixedPages';
import {
  addresses,
  forTesters,
  hosts,
  names,
  neededInBrowsers,
  neededOnPhones,
  optional,
  pages,
} from './settings';

const SECURE_STORE_PREFIX = 'com.drovana.tamlo';

/** The same for every deployment. */
const fixed = {
  VANTU_KEYCHAIN_SERVICE_SECURE_STORE: `${SECURE_STORE_PREFIX}.secure-store`,
  VANTU_KEYCHAIN_SERVICE_KEYCHAIN: `${SECURE_STORE_PREFIX}.keychain`,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_SECURE_STORE: `${SECURE_STORE_PREFIX}.passcode-sign-in.secure-store`,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_KEYCHAIN: `${SECURE_STORE_PREFIX}.passcode-sign-in.keychain`,

  DISPLAY_NAME: 'Tamlo',
  /** No credit card may ever cost more than this. */
  CREDIT_CARD_MAX_APR: '35.99%',
  DEBIT_REWARDS_EXPERIMENT_RELEASE: '2025-03-01T00:00:00.000Z',
  /** Milliseconds. */
  UNIVERSAL_LOGIN_DELAY_LONG_PRESS: 3000,
  GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_PHONE: '(855) 411-2372',
  GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_PHONE_TYY_TDD: '(855) 729-2372',
};

const pageNames = Object.keys(pages) as (keyof typeof pages)[];

/** What the app reads of its settings, with the stand-in's addresses where it was started with one. */
export const config = {
  ...addresses,
  ...hosts,
  ...names,
  ...neededOnPhones,
  ...neededInBrowsers,
  ...optional,
  ...cardPagePaths,
  ...fixed,
  ...fixedPages,
  ...(Object.fromEntries(pageNames.map((name) => [name, website(pages[name])])) as typeof pages),

  DEBUG_USER_EMAIL: forTesters.DEBUG_USER_EMAIL,
  DEBUG_PASSWORD: forTesters.DEBUG_PASSWORD,

  MAPS_API_URL: standInUrl(STAND_IN_PATHS.PLACES) ?? addresses.MAPS_API_URL,
  CONTENTFUL_BASE_URL: standInUrl(STAND_IN_PATHS.CONTENT) ?? addresses.CONTENTFUL_BASE_URL,
  /** Host and path of the card vault without a scheme; `cardVaultUrl` gives whole addresses. */
  VGS_HALDEN_HOST_NAME:
    standInUrl(STAND_IN_PATHS.CARD_VAULT)?.replace('http://', '') ?? optional.VGS_HALDEN_HOST_NAME,
} as const;

const THIS_MACHINE = /^localhost(?=[:/]|$)/;

/** Where card data is sent: encrypted always, except to the stand-in on this machine. */
export function cardVaultUrl(path: string, host = config.VGS_HALDEN_HOST_NAME): string {
  return `${THIS_MACHINE.test(host) ? 'http' : 'https'}://${host}${path}`;
}
