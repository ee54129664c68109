import { isWeb } from '@/platform/os';

type Customer = {
  canHavePhonePlan: boolean;
  hasPhonePlan: boolean;
  /** A month; absent until it is known. */
  phonePlanCents?: number;
};

/** A browser can't put the line on a phone. */
export const mayBeOfferedPhonePlan = (customer: Customer): boolean =>
  customer.canHavePhonePlan &&
  !customer.hasPhonePlan &&
  Boolean(customer.phonePlanCents) &&
  !isWeb();
