import type { EnrollmentEntry, EnrollmentsReply } from '@/core/enrollments/types';
import { get, type Route } from '../../framework/route.ts';

const isOn = (entry: EnrollmentEntry) =>
  [entry].flat().some(({ display_status }) => display_status === 'ON');

export const enrollmentRoutes: Route[] = [
  get<EnrollmentsReply>('/user/enrollments', ({ customer }) => ({
    enrollments: customer.enrollments.read(),
  })),

  /** Every entry is a list, and products the customer has left show only when asked for. */
  get<EnrollmentsReply>('/user/v2/enrollments', ({ customer, query }) => ({
    enrollments: Object.fromEntries(
      Object.entries(customer.enrollments.read())
        .filter(([, entry]) => query.include_unenrollments === 'true' || isOn(entry))
        .map(([key, entry]) => [key, [entry].flat()]),
    ),
  })),
];
