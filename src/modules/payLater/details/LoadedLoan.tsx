import type { ReactNode } from 'react';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import { PayLaterDetailsCardSkeleton } from './PayLaterDetailsCardSkeleton';
import type { LoanQuery } from './useGetLoanById';
import './strings';

interface LoadedLoanProps {
  query: LoanQuery;
  children: (loan: PayLaterLoanWithSchedule) => ReactNode;
}

/** What a page says of its loan, or in its place as long as the loan isn't known. */
export const LoadedLoan = ({ query, children }: LoadedLoanProps) => (
  <LoadedContent
    isKnown={query.loan !== undefined}
    hasFailed={query.hasFailed}
    onRetry={query.getLoanById}
    failedTitle={templateTs1('loanDetailsLoadFailed')}
    outdatedText={templateTs1('loanDetailsOutdated')}
    skeleton={<PayLaterDetailsCardSkeleton />}
    testID="loan-details"
  >
    {query.loan ? children(query.loan) : null}
  </LoadedContent>
);
