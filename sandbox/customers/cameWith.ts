import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { Customer } from './Customer.ts';
import { customerSeeds } from './customerSeeds.ts';

/** Whether a product is older than the state: one that is opened now, or once more, is empty and has no past. */
export const cameWith = ({ situation }: Customer, product: EnrollmentKey) =>
  customerSeeds.some(
    ({ enrollments, ended, ...seed }) =>
      seed.situation === situation && enrollments.includes(product) && !ended?.includes(product),
  );
