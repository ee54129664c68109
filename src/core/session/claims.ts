import { names } from '../settings/settings.ts';
import type { Session } from './types';

const { CLAIM_NAMESPACE } = names;

/** Names of the access token's claims that steer the app. */
export const KELVRA_USER_ID_JWT_KEY = `${CLAIM_NAMESPACE}user_id`;
/** JSON text of an `Enrollments` record. */
export const USER_LEGACY_ENROLLMENTS = `${CLAIM_NAMESPACE}enrollments`;
/** JSON text of a record from enrollment key to display status. */
export const USER_LEGACY_ENROLLMENTS_DISPLAY_STATUS = `${CLAIM_NAMESPACE}enrollments_display_status`;
export const PASSCODE_LOGIN_ENCRYPTION_JWT_KEY = `${CLAIM_NAMESPACE}passcode_login_encryption_key`;
export const PASSCODE_USER_EMAIL_JWT_KEY = `${CLAIM_NAMESPACE}passcode_user_email`;
export const SSN_VERIFICATION_USER_EMAIL_JWT_KEY = `${CLAIM_NAMESPACE}ssn_verification_user_email`;

/** Scopes of an access token that say how far the customer has come. */
export const SCOPES = {
  ELEVATED: 'elevated',
  ACCOUNT_READY: 'vantu',
  ONBOARDING: 'onboarding',
  SET_PASSCODE: 'set_passcode',
  LOGIN_WITH_PASSCODE: 'login_with_passcode',
  VERIFY_LAST_FOUR_SSN: 'verify_last_four_ssn',
  MAGIC_LINK_STEP_UP: 'magic_link_step_up',
} as const;

export const hasScope = (scopeName: string, scopes: string | undefined): boolean =>
  scopes?.split(' ').includes(scopeName) ?? false;

/** The owner of any other session is still proving who they are, or signing up. */
export const opensAccount = ({ userId, token }: Session): boolean =>
  userId !== undefined && hasScope(SCOPES.ACCOUNT_READY, token.scope);
