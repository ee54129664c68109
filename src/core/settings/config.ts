import { STAND_IN_PATHS } from '@/core/api/constants/standInPaths';
import { standInUrl } from './environment';
import { linkSettings } from './linkSettings';
import { helpPageSettings, legalPageSettings, partnerPageSettings } from './pageSettings';

/** The back ends and outside services the app asks for data. */
const services = {
  VANTU_ZARROW_API_URL: process.env.EXPO_PUBLIC_ZARROW_API_URL ?? 'https://zarrow.vantu.example',
  VANTU_HALDEN_API_URL: process.env.EXPO_PUBLIC_HALDEN_API_URL ?? 'https://halden.vantu.example',
  VANTU_CREWLINE_API_URL:
    process.env.EXPO_PUBLIC_CREWLINE_API_URL ?? 'https://crewline.vantu.example',

  CHAT_PARTICIPANT_API_URL:
    process.env.EXPO_PUBLIC_CHAT_PARTICIPANT_API_URL ?? 'https://participant.chat.example',

  /** The card issuer's chat and what belongs to it; test systems stand below these. */
  CREDIT_CARD_CHAT_HOST: process.env.EXPO_PUBLIC_CREDIT_CARD_CHAT_HOST ?? 'chat.osn.example',
  CREDIT_CARD_CHAT_API_HOST: process.env.EXPO_PUBLIC_CREDIT_CARD_CHAT_API_HOST ?? 'api.osn.example',

  MAPS_API_URL:
    standInUrl(STAND_IN_PATHS.PLACES) ??
    process.env.EXPO_PUBLIC_MAPS_API_URL ??
    'https://maps.vantu.example/api',
  GOOGLE_API_KEY: process.env.EXPO_PUBLIC_GOOGLE_API_KEY ?? '',

  CONTENTFUL_BASE_URL:
    standInUrl(STAND_IN_PATHS.CONTENT) ??
    process.env.EXPO_PUBLIC_CONTENTFUL_BASE_URL ??
    'https://content.vantu.example',
  CONTENTFUL_SPACE_ID: process.env.EXPO_PUBLIC_CONTENTFUL_SPACE_ID ?? 'tamlo',
  CONTENTFUL_ENVIRONMENT: process.env.EXPO_PUBLIC_CONTENTFUL_ENVIRONMENT ?? 'master',
  CONTENTFUL_ACCESS_TOKEN: process.env.EXPO_PUBLIC_CONTENTFUL_ACCESS_TOKEN ?? '',

  AWS_S3_BUCKET_API_URL: process.env.EXPO_PUBLIC_ASSET_BUCKET_URL ?? 'https://assets.vantu.example',

  /** Host and path of the card vault without a scheme; `cardVaultUrl` gives whole addresses. */
  VGS_HALDEN_HOST_NAME:
    standInUrl(STAND_IN_PATHS.CARD_VAULT)?.replace('http://', '') ??
    process.env.EXPO_PUBLIC_CARD_VAULT_HOST ??
    'vault.vantu.example',
  VGS_ROUTE_ID: process.env.EXPO_PUBLIC_CARD_VAULT_ROUTE_ID ?? '',
  HALDEN_VGS_ROUTE_ID: process.env.EXPO_PUBLIC_HALDEN_CARD_VAULT_ROUTE_ID ?? '',
};

const SECURE_STORE_PREFIX = 'com.drovana.tamlo';

const FOR_CUSTOMERS: { DEBUG_USER_EMAIL?: string; DEBUG_PASSWORD?: string } = {};

/**
 * Fills in the hosted sign-in page for a tester. The bundler writes the texts into the code and leaves
 * out what it can tell is never used, so the condition stands here in full: `isCustomerBuild` comes from
 * another file, and a customer's bundle would carry the password unused.
 */
const testerSignIn =
  process.env.EXPO_PUBLIC_APP_ENV === 'staging' ||
  process.env.EXPO_PUBLIC_APP_ENV === 'development' ||
  (__DEV__ && !process.env.EXPO_PUBLIC_APP_ENV)
    ? {
        DEBUG_USER_EMAIL: process.env.EXPO_PUBLIC_DEBUG_USER_EMAIL,
        DEBUG_PASSWORD: process.env.EXPO_PUBLIC_DEBUG_PASSWORD,
      }
    : FOR_CUSTOMERS;

/** Who the app is to the services that sign customers in, steer it, count, message and judge risk. */
const identity = {
  AUTH0_MOBILE_DOMAIN: process.env.EXPO_PUBLIC_AUTH0_DOMAIN ?? 'auth.vantu.example',
  AUTH0_MOBILE_CLIENT_ID: process.env.EXPO_PUBLIC_AUTH0_CLIENT_ID ?? 'tamlo-mobile',
  AUTH0_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_AUDIENCE ?? 'https://api.vantu.example',
  AUTH0_ELEVATED_AUDIENCE:
    process.env.EXPO_PUBLIC_AUTH0_ELEVATED_AUDIENCE ?? 'https://elevated.vantu.example',
  AUTH0_KEY_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_KEY_AUDIENCE ?? 'https://key.vantu.example',
  ACCOUNT_RECOVERY_AUDIENCE:
    process.env.EXPO_PUBLIC_ACCOUNT_RECOVERY_AUDIENCE ?? 'https://account-recovery.vantu.example',

  ...testerSignIn,

  LAUNCHDARKLY_MOBILE_KEY: process.env.EXPO_PUBLIC_LAUNCHDARKLY_MOBILE_KEY ?? '',
  SEGMENT_WRITE_KEY: process.env.EXPO_PUBLIC_SEGMENT_WRITE_KEY ?? '',
  SOCURE_KEY: process.env.EXPO_PUBLIC_SOCURE_KEY ?? '',
  BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID:
    process.env.EXPO_PUBLIC_BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID ?? 'marketing-push',
  CREDIT_CARD_CHAT_ENV: process.env.EXPO_PUBLIC_CREDIT_CARD_CHAT_ENV ?? 'production',

  VANTU_KEYCHAIN_SERVICE_SECURE_STORE: `${SECURE_STORE_PREFIX}.secure-store`,
  VANTU_KEYCHAIN_SERVICE_KEYCHAIN: `${SECURE_STORE_PREFIX}.keychain`,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_SECURE_STORE: `${SECURE_STORE_PREFIX}.passcode-sign-in.secure-store`,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_KEYCHAIN: `${SECURE_STORE_PREFIX}.passcode-sign-in.keychain`,
};

/** Switches count as on only when they are exactly "true". */
const switches = {
  CRYPTO_ENABLED: process.env.EXPO_PUBLIC_CRYPTO_ENABLED ?? 'true',
  CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE:
    process.env.EXPO_PUBLIC_CREDIT_CARD_AUTO_ENROLL_CREDIT_SCORE ?? 'true',
  /** No credit card may ever cost more than this. */
  CREDIT_CARD_MAX_APR: '35.99%',
  DEBIT_REWARDS_EXPERIMENT_RELEASE: '2025-03-01T00:00:00.000Z',
  /** Milliseconds. */
  UNIVERSAL_LOGIN_DELAY_LONG_PRESS: 3000,
  DISPLAY_NAME: 'Tamlo',
  /** Empty: Apple Pay is never offered. */
  APPLE_MERCHANT_ID: process.env.EXPO_PUBLIC_APPLE_MERCHANT_ID ?? '',
};

/** Numbers shown as they stand and dialled on press. */
const phoneNumbers = {
  CUSTOMER_SUPPORT_PHONE: '(800) 555-0100',
  CREDIT_CARD_OSN_CS_PHONE_NUMBER: '(800) 555-0110',
  CREDIT_CARD_OSN_STEP_UPS_PHONE_NUMBER: '(800) 555-0111',
  GLOBAL_TRANSFER_REMVIRA_CONTACT_PHONE: '(800) 555-0120',
  GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_PHONE: '(855) 411-2372',
  GLOBAL_TRANSFER_CONSUMER_FINANCIAL_PROTECTION_BUREAU_PHONE_TYY_TDD: '(855) 729-2372',
};

/** Everything a deployment sets, fixed when the app is built; nothing in it is secret. */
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
