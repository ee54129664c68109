import { DEFAULT_CONSTANTS_CACHE_DURATION } from '@/core/api/constants/generalConstants';
import { useGetConstantsQuery } from '@/core/api/sharedConstants/sharedConstantsApi';
import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import {
  selectIsBankingActiveUser,
  selectIsLoansUser,
  selectIsPayLaterActiveUser,
  selectIsPayLaterUser,
} from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetBankingPocketsQuery,
  useGetLoanPocketsQuery,
} from '@/domain/banking/bankingPocketsApi';
import {
  useGetBankingUsersUserIdQuery,
  useGetUserUserIdFeaturesQuery,
} from '@/domain/bankingUser/bankingUsersApi';
import {
  useGetLoansAccountSummaryQuery,
  useGetLoansOverviewQuery,
  useGetPosLoanFeaturesQuery,
} from '@/domain/payLater/payLaterApi';
import { useLogQueryOutcome } from '@/domain/payLater/useLogQueryOutcome';
import { combineL1Queries, L1_QUERY, type L1Options, type L1Status } from './l1Status';

// Products whose own pages need this, too; each of the others has it beside its card on home.

const CONSTANTS_QUERY = {
  ...L1_QUERY,
  refetchOnMountOrArgChange: DEFAULT_CONSTANTS_CACHE_DURATION,
};

export function useBankingL1Queries({ skip = false }: L1Options = {}): L1Status {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isSkipped = skip || !userId || !isBankingActive;
  const options = { ...L1_QUERY, skip: isSkipped };
  return combineL1Queries([
    useGetBankingPocketsQuery({ userId }, options),
    useGetBankingUsersUserIdQuery({ userId }, options),
    useGetUserUserIdFeaturesQuery({ userId }, options),
    useGetConstantsQuery(undefined, { ...CONSTANTS_QUERY, skip: isSkipped }),
  ]);
}

export function useLoansL1Queries({ skip = false }: L1Options = {}): L1Status {
  const userId = useAppSelector(selectUserId);
  const isLoansUser = useAppSelector(selectIsLoansUser);
  const isSkipped = skip || !userId || !isLoansUser;
  const options = { ...L1_QUERY, skip: isSkipped };
  return combineL1Queries([
    useGetUserUserIdFeaturesQuery({ userId }, options),
    useGetConstantsQuery(undefined, { ...CONSTANTS_QUERY, skip: isSkipped }),
    useGetLoanPocketsQuery({ userId }, options),
  ]);
}

export function usePayLaterL1Queries({ skip = false }: L1Options = {}): L1Status {
  const userId = useAppSelector(selectUserId);
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const isUser = useAppSelector(selectIsPayLaterUser);
  const isActive = useAppSelector(selectIsPayLaterActiveUser);
  const options = { ...L1_QUERY, skip: skip || !isActive || !accountId };
  const summary = useGetLoansAccountSummaryQuery({ accountId }, options);
  const overview = useGetLoansOverviewQuery({ accountId }, options);
  useLogQueryOutcome('Get Loans Account Summary in Pay Later L1 Queries', summary, { accountId });
  useLogQueryOutcome('Get Loans Overview in Pay Later L1 Queries', overview, { accountId });
  return combineL1Queries([
    summary,
    overview,
    useGetPosLoanFeaturesQuery({ userId }, { ...L1_QUERY, skip: skip || !isUser || !userId }),
  ]);
}
