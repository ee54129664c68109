import { useLazyGetLDFlag, useLDFlag } from './useLDFlag';

const ON = { defaultValue: true };
const OFF = { defaultValue: false };

/**
 * What the app does when the flag service can't be asked: finished features are there, experiments
 * and emergency switches are off.
 */
export const BOOLEAN_FLAGS = {
  'android-camera-photo-quality': OFF,
  'banking-onboarding-verify-identity-interstitial-enabled': ON,
  'banking-onboarding-welcome-interstitial-enabled': ON,
  'chat-passcode-screen': ON,
  'credit-score-featured-tile-experiment': OFF,
  'credit-score-onboarding-verify-identity-interstitial-enabled': OFF,
  'crewline-in-tamlo-enabled': ON,
  // Adding a debit card takes no address otherwise.
  'debit-card-address-confirmation-enabled': OFF,
  'disable-screen-focus-loading-time-metrics': OFF,
  'discover-more-priority-order-enabled': ON,
  'employment-income-section-enabled': ON,
  'enable-upgrade-to-builder-card': ON,
  'featured-tile-vantu-to-vantu-nbaf': ON,
  'front-door-after-otp-enabled': OFF,
  // Whoever sends money abroad types the amount on the keypad before they see offers.
  'global-transfer-amount-first-enabled': OFF,
  'local-notifications-enabled': ON,
  'money-movement-ui-features-disabled': OFF,
  'multi-product-to-dda-cross-sell-enabled': ON,
  'new-front-door-presentation': OFF,
  // Link handlers read this flag and the e-commerce one with a default of their own, which is off.
  'onboarding-fe-front-door-enabled': OFF,
  'pos-loan-exit-events-v2': OFF,
  'skip-in-app-review-prompt': OFF,
  'use-can-view-location-based-rewards': ON,
  'user-can-view-animated-featured-carousel': OFF,
  'user-can-view-banking-charts': ON,
  'user-can-view-banking-featured-tiles': ON,
  'user-can-view-cc-featured-tiles': ON,
  'user-can-view-collapsible-featured-tile': OFF,
  'user-can-view-crypto-v2': ON,
  'user-can-view-invest-tile': ON,
  'user-can-view-link-retail-card': ON,
  'user-can-view-one-million-tile': OFF,
  'user-can-view-pay-later': ON,
  'user-can-view-points': ON,
  'user-can-view-redeem-how-to-task': ON,
  'user-can-view-rewards-info-carousel': ON,
  'user-can-view-roundups-settings-v2': ON,
  'user-can-view-upside-map': ON,
  'verify-email-task': OFF,
  'verify-phone-task': OFF,
  'wallet-collect-ssn-dob-experiment': OFF,
  'wallet-ecomm-onboarding-v2-enabled': OFF,
  'wallet-home-tab-enabled': OFF,
  'wallet-onboarding-welcome-interstitial-enabled': ON,
  'wallet-only-ftux-scroll-enabled': ON,
};

export type BooleanFlagKey = keyof typeof BOOLEAN_FLAGS;

export const useBooleanFlag = (key: BooleanFlagKey, options?: { skip?: boolean }) =>
  useLDFlag(key, BOOLEAN_FLAGS[key].defaultValue, options);

/** A getter for the moment of a decision, when the flags may have arrived since the last render. */
export const useLoadingAwareBooleanFlag = (key: BooleanFlagKey) =>
  useLazyGetLDFlag(key, BOOLEAN_FLAGS[key].defaultValue);

export const useInvestEntryPointsEnabled = () => useBooleanFlag('user-can-view-invest-tile');
