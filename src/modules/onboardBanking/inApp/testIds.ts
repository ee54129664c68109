/** Begin the test ids of all that a page shows. */
export const TEST_IDS = {
  APPLICATION_DENIED: 'in-app-onboard-banking-application-denied',
  APPLICATION_ERROR: 'in-app-onboard-banking-application-error',
  CONTACT_INFO: 'in-app-onboard-banking-contact-info',
  IDENTITY: 'in-app-onboard-banking-identity',
  // Tests of the phone app know it by this spelling.
  IDENTITY_INTERSTITIAL: 'in-app-onboard-banking-identity-interstital',
  MANUAL_REVIEW: 'in-app-onboard-banking-manual-review',
  NAME: 'in-app-onboard-banking-name',
  VERIFY_DOB: 'in-app-onboard-banking-verify-dob',
  VERIFY_NAME: 'in-app-onboard-banking-verify-name',
  VERIFY_SSN: 'in-app-onboard-banking-verify-ssn',
  WELCOME_INTERSTITIAL: 'in-app-onboard-banking-welcome-interstitial',
  EXIT_MODAL: 'in-app-onboarding-exit-speedbump',
};
