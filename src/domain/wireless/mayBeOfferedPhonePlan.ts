import { isWeb } from '@/platform/os';

type Customer = {
  hasChecking: boolean;
  canOpenChecking: boolean;
  canHavePhonePlan: boolean;
  hasPhonePlan: boolean;
  /** A month; absent until it is known. */
  phonePlanCents?: number;
};

/** It is paid from a checking account. A browser can't put the line on a phone. */
export const mayBeOfferedPhonePlan = (customer: Customer): boolean =>
  (customer.hasChecking || customer.canOpenChecking) &&
  customer.canHavePhonePlan &&
  !customer.hasPhonePlan &&
  Boolean(customer.phonePlanCents) &&
  !isWeb();
