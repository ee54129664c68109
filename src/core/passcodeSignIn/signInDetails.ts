/** Under which keys the device remembers whom to greet; plain texts, nothing secret. */
export const USER_AUTH_EMAIL = 'USER_AUTH_EMAIL';
export const USER_AUTH_PHONE_NUMBER = 'USER_AUTH_PHONE_NUMBER';
export const USER_PREFERRED_FIRST_NAME = 'USER_PREFERRED_FIRST_NAME';
