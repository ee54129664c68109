import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectIsPayLaterActiveUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetLoansAccountSummaryQuery,
  useGetLoansOverviewQuery,
} from '@/domain/payLater/payLaterApi';
import { useLogQueryOutcome } from '@/domain/payLater/useLogQueryOutcome';
import { useGetPosLoanFeaturesQuery } from '@/domain/posLoanOnboarding/posLoanOnboardingApi';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from './l1Status';

export function usePayLaterL1Queries({ skip = false }: L1Options = {}): L1Status {
  const userId = useAppSelector(selectUserId);
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const isUser = useAppSelector(selectIsPayLaterUser);
  const isActive = useAppSelector(selectIsPayLaterActiveUser);
  const options = { ...L1_QUERY, skip: skip || !isActive || !accountId };
  const summary = useGetLoansAccountSummaryQuery({ accountId }, options);
  const overview = useGetLoansOverviewQuery({ accountId }, options);
  useLogQueryOutcome('Get Loans Account Summary in Pay Later L1 Queries', summary);
  useLogQueryOutcome('Get Loans Overview in Pay Later L1 Queries', overview);
  return combineL1Queries([
    summary,
    overview,
    useGetPosLoanFeaturesQuery({ userId }, { ...L1_QUERY, skip: skip || !isUser || !userId }),
  ]);
}
