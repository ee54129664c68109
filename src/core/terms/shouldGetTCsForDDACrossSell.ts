import { ProfilePIIUpdateStatus } from '@/core/profile/types';

type Customer = {
  isLoansUser: boolean;
  isCreditInsightsUser: boolean;
  isPayLaterUser: boolean;
  isCreditCardUser: boolean;
  hasNoEnrollments: boolean;
  piiUpdateStatus?: string;
};

/** Whether the checking account may be offered with terms to accept, the customer being known already. */
export const shouldGetTCsForDDACrossSell = (customer: Customer) =>
  customer.isLoansUser ||
  customer.isCreditInsightsUser ||
  customer.isPayLaterUser ||
  customer.isCreditCardUser ||
  (customer.hasNoEnrollments && customer.piiUpdateStatus === ProfilePIIUpdateStatus.RESTRICTED);
