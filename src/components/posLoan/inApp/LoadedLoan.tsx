import { skipToken } from '@reduxjs/toolkit/query/react';
import type { ReactNode } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { Loaded } from '@/core/layout/Loaded';
import { useLoader } from '@/core/loader/useLoader';
import { selectPosLoanId } from '@/core/onboarding/onboardingSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';
import { useGetInAppLoanQuery } from '@/domain/posLoan/inApp/inAppLoanApi';
import './strings';

export interface LoadedLoanProps {
  /** In place of the one that is applied for in the app. */
  loanId?: string;
  children: (loan: PosLoan) => ReactNode;
}

/** Has a page wait for the loan. Whoever comes back to one may open it before anything was read. */
export function LoadedLoan({ loanId, children }: LoadedLoanProps) {
  const ownLoanId = useAppSelector(selectPosLoanId);
  const posLoanId = loanId ?? ownLoanId;
  const query = useGetInAppLoanQuery(posLoanId ? { posLoanId } : skipToken);
  useLoader({
    isLoading: !query.data && query.isFetching,
    variant: 'opaque',
    iconColor: 'productLoansPrimary',
  });
  // An application that was just left is forgotten before its page has gone.
  if (query.data) return children(query.data);
  return (
    <ScrollLayout backgroundColor="backgroundSecondary">
      <Loaded
        query={query}
        skeleton={null}
        failedTitle={templateTs1('posLoanLoadFailed')}
        failedTestID="pos-loan-load-failed"
      >
        {children}
      </Loaded>
    </ScrollLayout>
  );
}
