import { selectIsInvestUser } from '@/core/enrollments/enrollmentSelectors';
import { useBooleanFlag } from '@/core/flags/useBooleanFlag';
import { useAppSelector } from '@/core/store/hooks';

export function useUserCanSeeInvestStatements(): boolean {
  const isInvestOffered = useBooleanFlag('user-can-view-invest-tile');
  return useAppSelector(selectIsInvestUser) && isInvestOffered;
}

/** Both kinds of papers come with the account. */
export const useUserCanSeeInvestTaxDocuments = useUserCanSeeInvestStatements;
