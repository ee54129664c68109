/** Begin the test ids of all that a page shows. */
export const TEST_IDS = {
  APPLICATION_DENIED: 'onboard-banking-application-denied',
  APPLICATION_ERROR: 'onboard-banking-application-error',
  CONTACT_INFO: 'onboard-banking-contact-info',
  ENTER_PASSCODE: 'onboard-banking-enter-passcode',
  IDENTITY: 'onboard-banking-identity',
  // Tests of the phone app know it by this spelling.
  IDENTITY_INTERSTITIAL: 'onboard-banking-identity-interstital',
  MANUAL_REVIEW: 'onboard-banking-manual-review',
  NAME: 'onboard-banking-name',
  START_IDENTITY_VERIFICATION: 'onboard-banking-start-identity-verification',
  VERIFY_DOB: 'onboard-banking-verify-dob',
  VERIFY_NAME: 'onboard-banking-verify-name',
  VERIFY_SSN: 'onboard-banking-verify-ssn',
  WELCOME_INTERSTITIAL: 'onboard-banking-welcome-interstitial',
};
