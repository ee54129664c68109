import { useLazyGetLDFlag, useLDFlag } from './useLDFlag';

/** The group of customers whom an experiment leaves alone, or whom it can't reach. */
export const STRING_FLAGS = {
  'comparison-table-interstitial-experiment': { defaultValue: 'variation_not_eligible' },
  'direct-deposit-cta': { defaultValue: 'show' },
  'direct-deposit-value-prop-experiment': { defaultValue: 'variation_ineligible' },
  'pos-loans-tila-checkbox-experiment': { defaultValue: 'not_in_test_group_display_checkbox' },
  /** Separated by commas; empty allows any. */
  'top-level-domains': { defaultValue: '' },
  'user-can-view-debit-rewards': { defaultValue: 'control' },
  /** App sessions between two rotations; zero never rotates. */
  'user-can-view-task-rotation-logic': { defaultValue: '0' },
  'wallet-ftux-intro-interstitial-experiment': { defaultValue: 'control' },
  'wallet-only-value-prop-experiment': { defaultValue: 'variation_ineligible' },
};

export type StringFlagKey = keyof typeof STRING_FLAGS;

export const useStringFlag = (key: StringFlagKey, options?: { skip?: boolean }) =>
  useLDFlag(key, STRING_FLAGS[key].defaultValue, options);

/** A getter for the moment of a decision, when the flags may have arrived since the last render. */
export const useLoadingAwareStringFlag = (key: StringFlagKey) =>
  useLazyGetLDFlag(key, STRING_FLAGS[key].defaultValue);
