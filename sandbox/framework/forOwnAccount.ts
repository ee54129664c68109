import type { EnrollmentKey } from '@/core/enrollments/Enrollments';
import type { Customer } from '../customers/Customer.ts';
import { notFound } from './ApiError.ts';
import type { CustomerCall } from './route.ts';

const holds = ({ enrollments }: Customer, product: EnrollmentKey, id?: string) =>
  [enrollments.peek()[product] ?? []].flat().some((account) => account.id === id);

/** Answers only for an account of the product that is the customer's own. */
export const forOwnAccount =
  <Reply, Body = undefined>(
    product: EnrollmentKey,
    parameter: string,
    answer: (call: CustomerCall<Body>) => Reply,
  ) =>
  (call: CustomerCall<Body>): Reply => {
    if (!holds(call.customer, product, call.params[parameter])) throw notFound('ACCOUNT_NOT_FOUND');
    return answer(call);
  };
