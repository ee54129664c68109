import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { standInUrl } from './environment';
import { linkSettings } from './linkSettings';
import { helpPageSettings, legalPageSettings, partnerPageSettings } from './pageSettings';
import { forTesters, needed, neededOnPhones, optional } from './settings';

/** The back ends and outside services the app asks for data. */
const services = {
  VANTU_ZARROW_API_URL: needed.ZARROW_API_URL,
  VANTU_HALDEN_API_URL: needed.HALDEN_API_URL,
  VANTU_CREWLINE_API_URL: needed.CREWLINE_API_URL,

  CHAT_PARTICIPANT_API_URL: needed.CHAT_PARTICIPANT_API_URL,
  CREDIT_CARD_CHAT_HOST: needed.CREDIT_CARD_CHAT_HOST,
  CREDIT_CARD_CHAT_API_HOST: needed.CREDIT_CARD_CHAT_API_HOST,

  MAPS_API_URL: standInUrl(STAND_IN_PATHS.PLACES) ?? needed.MAPS_API_URL,
  GOOGLE_API_KEY: needed.GOOGLE_API_KEY,

  CONTENTFUL_BASE_URL: standInUrl(STAND_IN_PATHS.CONTENT) ?? needed.CONTENTFUL_BASE_URL,
  CONTENTFUL_SPACE_ID: needed.CONTENTFUL_SPACE_ID,
  CONTENTFUL_ENVIRONMENT: optional.CONTENTFUL_ENVIRONMENT,
  CONTENTFUL_ACCESS_TOKEN: needed.CONTENTFUL_ACCESS_TOKEN,

  AWS_S3_BUCKET_API_URL: needed.ASSET_BUCKET_URL,

  /** Host and path of the card vault without a scheme; `cardVaultUrl` gives whole addresses. */
  VGS_HALDEN_HOST_NAME:
    standInUrl(STAND_IN_PATHS.CARD_VAULT)?.replace('http://', '') ?? optional.CARD_VAULT_HOST,
  VGS_ROUTE_ID: needed.CARD_VAULT_ROUTE_ID,
  HALDEN_VGS_ROUTE_ID: needed.HALDEN_CARD_VAULT_ROUTE_ID,
};

const SECURE_STORE_PREFIX = 'com.drovana.tamlo';

/** Who the app is to the services that sign customers in, steer it, count, message and judge risk. */
const identity = {
  AUTH0_MOBILE_DOMAIN: needed.AUTH0_DOMAIN,
  AUTH0_MOBILE_CLIENT_ID: needed.AUTH0_CLIENT_ID,
  AUTH0_AUDIENCE: needed.AUTH0_AUDIENCE,
  AUTH0_ELEVATED_AUDIENCE: needed.AUTH0_ELEVATED_AUDIENCE,
  AUTH0_KEY_AUDIENCE: needed.AUTH0_KEY_AUDIENCE,
  ACCOUNT_RECOVERY_AUDIENCE: needed.ACCOUNT_RECOVERY_AUDIENCE,

  DEBUG_USER_EMAIL: forTesters.DEBUG_USER_EMAIL,
  DEBUG_PASSWORD: forTesters.DEBUG_PASSWORD,

  LAUNCHDARKLY_MOBILE_KEY: neededOnPhones.LAUNCHDARKLY_MOBILE_KEY,
  SEGMENT_WRITE_KEY: needed.SEGMENT_WRITE_KEY,
  SOCURE_KEY: optional.SOCURE_KEY,
  BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID: needed.BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID,
  CREDIT_CARD_CHAT_ENV: optional.CREDIT_CARD_CHAT_ENV,

  VANTU_KEYCHAIN_SERVICE_SECURE_STORE: `${SECURE_STORE_PREFIX}.secure-store`,
  VANTU_KEYCHAIN_SERVICE_KEYCHAIN: `${SECURE_STORE_PREFIX}.keychain`,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_SECURE_STORE: `${SECURE_STORE_PREFIX}.passcode-sign-in.secure-store`,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_KEYCHAIN: `${SECURE_STORE_PREFIX}.passcode-sign-in.keychain`,
};

/** Switches count as on only when they are exactly "true". */
const switches = {
  CRYPTO_ENABLED: optional.CRYPTO_ENABLED,
  CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE: optional.CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE,
  /** No credit card may ever cost more than this. */
  CREDIT_CARD_MAX_APR: '35.99%',
  DEBIT_REWARDS_EXPERIMENT_RELEASE: '2025-03-01T00:00:00.000Z',
  /** Milliseconds. */
  UNIVERSAL_LOGIN_DELAY_LONG_PRESS: 3000,
  DISPLAY_NAME: 'Tamlo',
  /** Empty: Apple Pay is never offered. */
  APPLE_MERCHANT_ID: optional.APPLE_MERCHANT_ID,
};

/** Numbers shown as they stand and dialled on press. */
const phoneNumbers = {
  CUSTOMER_SUPPORT_PHONE: needed.SUPPORT_PHONE,
  CREDIT_CARD_OSN_CS_PHONE_NUMBER: needed.OSN_SUPPORT_PHONE,
  CREDIT_CARD_OSN_STEP_UPS_PHONE_NUMBER: needed.OSN_STEP_UPS_PHONE,
  GLOBAL_TRANSFER_REMVIRA_CONTACT_PHONE: needed.REMVIRA_PHONE,
  GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_PHONE: '(855) 411-2372',
  GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_PHONE_TYY_TDD: '(855) 729-2372',
};

/** What the app reads of its settings, with the stand-in's addresses where it was started with one. */
export const config = {
  ...services,
  ...identity,
  ...linkSettings,
  ...switches,
  ...phoneNumbers,
  ...helpPageSettings,
  ...legalPageSettings,
  ...partnerPageSettings,
} as const;

const THIS_MACHINE = /^localhost(?=[:/]|$)/;

/** Where card data is sent: encrypted always, except to the stand-in on this machine. */
export function cardVaultUrl(path: string, host = config.VGS_HALDEN_HOST_NAME): string {
  return `${THIS_MACHINE.test(host) ? 'http' : 'https'}://${host}${path}`;
}
