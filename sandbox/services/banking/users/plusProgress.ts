import { format, startOfYear } from 'date-fns';
import type { PlusProgress } from '@/core/bankingUser/endpoints';
import type { Customer } from '../../../customers/Customer.ts';

/** Dollars, as the shared constants have it. */
const GOAL = 500;

/** Without paychecks only a little comes in. */
export function plusProgressOf({ clock }: Customer, hasPaychecks: boolean): PlusProgress {
  const now = clock.now();
  return {
    evaluation_month: format(now, 'MM-yyyy'),
    monthly_progress: hasPaychecks ? 1840 : 180,
    monthly_goal: GOAL,
    first_granted_date: hasPaychecks ? format(startOfYear(now), 'yyyy-MM-dd') : undefined,
  };
}
