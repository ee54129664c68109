import { FIVE_SEC_IN_MS } from '@/core/time/timeConstants';
import { useLDFlag } from './useLDFlag';

export const NUMERIC_FLAGS = {
  'attempts-before-passcode-reset-prompt': { defaultValue: 3 },
  /** Dollars. */
  'check-deposit-onboarding-minimum': { defaultValue: 20 },
  'in-app-review-cool-down-days': { defaultValue: 90 },
  /** Cents. */
  'incomm-barcode-disbursement-amount-maximum': { defaultValue: 50_000 },
  /** Zero turns pull-to-refresh off. */
  'pull-to-refresh-delay-ms': { defaultValue: FIVE_SEC_IN_MS },
};

export type NumericFlagKey = keyof typeof NUMERIC_FLAGS;

export const useNumericFlag = (key: NumericFlagKey) =>
  useLDFlag(key, NUMERIC_FLAGS[key].defaultValue);
