import {
  filterForRequiredTCS,
  useGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { PosLoan } from '@/domain/posLoan/inApp/endpoints';

/**
 * What somebody agrees to by applying for a loan. Nobody agrees to what they can't read: what the lender asks for and the
 * back end doesn't list is left out.
 */
export function useLoanTerms({ tcs_required: required = [] }: PosLoan) {
  const userId = useAppSelector(selectUserId);
  const { data, isFetching } = useGetUserTermsAndConditionsQuery({ userId });
  const documents = filterForRequiredTCS(data ?? [], required);
  return {
    documents,
    hasTerms: data !== undefined,
    hasFailed: !data && !isFetching,
  };
}
