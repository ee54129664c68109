/** Names of the access token's claims that steer the app. */
const CLAIM_NAMESPACE = 'https://vantu.example/';

export const KELVRA_USER_ID_JWT_KEY = `${CLAIM_NAMESPACE}user_id`;
/** JSON text of an `Enrollments` record. */
export const USER_LEGACY_ENROLLMENTS = `${CLAIM_NAMESPACE}enrollments`;
/** JSON text of a record from enrollment key to display status. */
export const USER_LEGACY_ENROLLMENTS_DISPLAY_STATUS = `${CLAIM_NAMESPACE}enrollments_display_status`;
export const PASSCODE_LOGIN_ENCRYPTION_JWT_KEY = `${CLAIM_NAMESPACE}passcode_login_encryption_key`;
export const PASSCODE_USER_EMAIL_JWT_KEY = `${CLAIM_NAMESPACE}passcode_user_email`;
export const SSN_VERIFICATION_USER_EMAIL_JWT_KEY = `${CLAIM_NAMESPACE}ssn_verification_user_email`;
