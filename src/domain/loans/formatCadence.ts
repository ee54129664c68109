import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

const KEYS: Record<string, string> = {
  MONTHLY: 'posLoanMontlyCadence',
  BIWEEKLY: 'posLoanBiWeeklyCadence',
};

const describe =
  (suffix: '' | 'Short') =>
  (cadence: string, count: number, scheduled?: number): string => {
    // The back end counts two-weekly payments in pairs, and schedules each.
    const payments = String(scheduled || (cadence === 'BIWEEKLY' ? 2 * count : count));
    const key = KEYS[cadence] ?? 'posLoanWeeklyCadence';
    return templateTs1(`${key}${suffix}`, { payments }) ?? '';
  };

/** How often an offer asks for a payment, and how many times. */
export const formatCadence = describe('');
export const formatCadenceShort = describe('Short');
