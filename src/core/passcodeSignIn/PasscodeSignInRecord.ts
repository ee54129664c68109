/** What lets a returning customer in with the passcode alone; the key to it comes with the new token. */
export type PasscodeSignInRecord = {
  passcode_login_email: string;
  encrypted_refresh_token: string;
  encryption_iv: string;
};

const EXPECTED_PASSCODE_SIGNIN_KEYCHAIN_VALUES = [
  'passcode_login_email',
  'encrypted_refresh_token',
  'encryption_iv',
];

export const isComplete = (record: object): record is PasscodeSignInRecord =>
  EXPECTED_PASSCODE_SIGNIN_KEYCHAIN_VALUES.every((name) => name in record);
