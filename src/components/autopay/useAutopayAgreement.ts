import {
  findNewestDocument,
  LOAN_AUTO_PAY_AGREEMENT_HTML,
  useGetUserTermsAndConditionsQuery,
} from '@/core/products/termsAndConditions';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** The newest agreement on autopay, without which nobody can agree to it. */
export function useAutopayAgreement() {
  const userId = useAppSelector(selectUserId);
  const { data, isFetching, refetch } = useGetUserTermsAndConditionsQuery({ userId });
  const agreement = findNewestDocument(data, LOAN_AUTO_PAY_AGREEMENT_HTML);
  return { agreement, hasFailed: !agreement && !isFetching, refetch };
}
