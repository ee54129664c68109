import type { ReactNode } from 'react';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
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
  const ownLoanId = useAppSelector(selectPosLoanId) ?? '';
  const { data, isFetching } = useGetInAppLoanQuery({ posLoanId: loanId ?? ownLoanId });
  useLoader({
    isLoading: !data && isFetching,
    variant: 'opaque',
    iconColor: 'productLoansPrimary',
  });
  if (data) return children(data);
  return isFetching ? null : (
    <ScrollLayout backgroundColor="backgroundSecondary">
      <LoadFailedCard title={templateTs1('posLoanLoadFailed')} testID="pos-loan-load-failed" />
    </ScrollLayout>
  );
}
