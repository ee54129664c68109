/*
 * Collects identifiers, audiences and keys for outside services into one object, filled once on
 * import. Most entries take an environment variable and fall back on a fixed value through `??`,
 * so the fallback counts only where the variable is unset. The tester's sign-in data depends on
 * `isCustomerBuild` instead and has no fallback.
 */
import { isCustomerBuild } from './appEnvironment';

/**
 * All four names below start with this, and the `passcode-sign-in` part keeps that pair apart from
 * the general one. `config.ts` builds the same names from its own copy, so the two prefixes have
 * to agree; items stored under one service name aren't found under another.
 */
const SECURE_STORE_PREFIX = 'com.drovana.tamlo';

/** Who the app is to the services that sign customers in, steer it, count, message and judge risk. */
export const identitySettings = {
  AUTH0_MOBILE_DOMAIN: process.env.EXPO_PUBLIC_AUTH0_DOMAIN ?? 'auth.vantu.example',
  AUTH0_MOBILE_CLIENT_ID: process.env.EXPO_PUBLIC_AUTH0_CLIENT_ID ?? 'tamlo-mobile',
  AUTH0_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_AUDIENCE ?? 'https://api.vantu.example',
  AUTH0_ELEVATED_AUDIENCE:
    process.env.EXPO_PUBLIC_AUTH0_ELEVATED_AUDIENCE ?? 'https://elevated.vantu.example',
  AUTH0_KEY_AUDIENCE: process.env.EXPO_PUBLIC_AUTH0_KEY_AUDIENCE ?? 'https://key.vantu.example',
  ACCOUNT_RECOVERY_AUDIENCE:
    process.env.EXPO_PUBLIC_ACCOUNT_RECOVERY_AUDIENCE ?? 'https://account-recovery.vantu.example',

  /** Fills in the hosted sign-in page for a tester; never in a build that customers use. */
  DEBUG_USER_EMAIL: isCustomerBuild ? undefined : process.env.EXPO_PUBLIC_DEBUG_USER_EMAIL,
  DEBUG_PASSWORD: isCustomerBuild ? undefined : process.env.EXPO_PUBLIC_DEBUG_PASSWORD,

  LAUNCHDARKLY_MOBILE_KEY: process.env.EXPO_PUBLIC_LAUNCHDARKLY_MOBILE_KEY ?? '',
  SEGMENT_WRITE_KEY: process.env.EXPO_PUBLIC_SEGMENT_WRITE_KEY ?? '',
  SOCURE_KEY: process.env.EXPO_PUBLIC_SOCURE_KEY ?? '',
  BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID:
    process.env.EXPO_PUBLIC_BRAZE_MARKETING_SUBSCRIPTION_GROUP_ID ?? 'marketing-push',
  CREDIT_CARD_CHAT_ENV: process.env.EXPO_PUBLIC_CREDIT_CARD_CHAT_ENV ?? 'sandbox',

  VANTU_KEYCHAIN_SERVICE_SECURE_STORE: `${SECURE_STORE_PREFIX}.secure-store`,
  VANTU_KEYCHAIN_SERVICE_KEYCHAIN: `${SECURE_STORE_PREFIX}.keychain`,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_SECURE_STORE: `${SECURE_STORE_PREFIX}.passcode-sign-in.secure-store`,
  VANTU_KEYCHAIN_PASSCODE_SIGNIN_SERVICE_KEYCHAIN: `${SECURE_STORE_PREFIX}.passcode-sign-in.keychain`,
};
