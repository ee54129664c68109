export const CONTENT_TYPE = 'Content-Type';
export const APPLICATION_FORM_URLENCODED = 'application/x-www-form-urlencoded';
export const APPLICATION_JSON = 'application/json';

export const VANTU_CLIENT_PLATFORM_HEADER = 'x-vantu-client-platform';
export const VANTU_CLIENT_VERSION_HEADER = 'x-vantu-client-version';
export const DEVICE_ID_HEADER = 'x-vantu-device-id';
/** Set to "true" on a request that goes out before any session exists. */
export const SKIP_AUTH_HEADER = 'skip-auth-header';
export const IDEMPOTENCY_KEY_HEADER = 'idempotency-key';
