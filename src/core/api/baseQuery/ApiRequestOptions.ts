import type { ProductName } from 'vantu-ui/theme/productNames';
import type { EnrollmentKey } from '@/core/enrollments/enrollmentKeys';

/** What an endpoint may say about its requests, given as its `extraOptions`. */
export type ApiRequestOptions = {
  /** False when the screen tells the customer of a failure itself. */
  showErrorModal?: boolean;
  /** The product whose look the error modal takes. */
  errorModalProduct?: ProductName;
  /** How often a failed request is sent again. Without it only reads are. */
  maxRetries?: number;
  /** The products the request belongs to. */
  enrollments?: EnrollmentKey[];
};
