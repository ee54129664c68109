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
