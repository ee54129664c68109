/** Begin the test ids of all that a page shows. */
export const TEST_IDS = {
  ADDRESS_REVIEW: 'cross-sell-banking-address-review',
  APPLICATION_DENIED: 'cross-sell-banking-application-denied',
  APPLICATION_ERROR: 'cross-sell-banking-application-error',
  CONTACT_INFO: 'cross-sell-banking-contact-info',
  HOME_ADDRESS: 'cross-sell-banking-home-address',
  IDENTITY: 'cross-sell-banking-identity',
  // Tests of the phone app know it by this spelling.
  IDENTITY_INTERSTITIAL: 'cross-sell-banking-identity-interstital',
  MANUAL_REVIEW: 'cross-sell-banking-manual-review',
  NAME: 'cross-sell-banking-name',
  REVIEW: 'cross-sell-banking-review',
  VERIFY_DOB: 'cross-sell-banking-verify-dob',
  VERIFY_NAME: 'cross-sell-banking-verify-name',
  VERIFY_SSN: 'cross-sell-banking-verify-ssn',
};
