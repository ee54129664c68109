import { isPosLoanInStoreFlow } from '@/core/products/partner';
import { useAppSelector, useLazySelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetPOSLoanVpanStatusQuery,
  useLazyGetPOSLoanVpanStatusQuery,
} from '@/domain/loans/posLoanApi';
import type { WhoAmI } from '@/domain/onboarding/endpoints';
import {
  useGetOnboardingWhoAmIQuery,
  useLazyGetOnboardingWhoAmIQuery,
} from '@/domain/onboarding/whoAmIApi';
import type { PosLoanBarcode } from '../endpoints';

/** The loan that the customer last took for a till. */
export function findLoanAtTill({ products }: WhoAmI): string | undefined {
  const { active_applications = [], most_recent_application: last } = products?.pos_loan ?? {};
  return [...active_applications, ...(last ? [last] : [])].find(
    ({ partner, state }) => isPosLoanInStoreFlow(partner) && state === 'ACCEPTED',
  )?.pos_loan_id;
}

const canPay = ({ status }: PosLoanBarcode) => status !== 'USED' && status !== 'EXPIRED';

/** The loan whose barcode is yet to pay, as far as that is known. */
export function useUnspentLoan() {
  const user_id = useAppSelector(selectUserId);
  const whoAmI = useGetOnboardingWhoAmIQuery({ user_id }, { skip: !user_id });
  const posLoanId = whoAmI.data && findLoanAtTill(whoAmI.data);
  const barcode = useGetPOSLoanVpanStatusQuery(
    { posLoanId: posLoanId ?? '' },
    { skip: !posLoanId, refetchOnMountOrArgChange: true },
  );
  return {
    unspentId: barcode.currentData && canPay(barcode.currentData) ? posLoanId : undefined,
    isLoading: whoAmI.isLoading || barcode.isLoading,
  };
}

/** Gives a function that looks for it, and fails where nobody can tell. */
export function useFindUnspentLoan() {
  const getUserId = useLazySelector(selectUserId);
  const [getWhoAmI] = useLazyGetOnboardingWhoAmIQuery();
  const [getBarcode] = useLazyGetPOSLoanVpanStatusQuery();
  return async (): Promise<string | undefined> => {
    const posLoanId = findLoanAtTill(await getWhoAmI({ user_id: getUserId() }).unwrap());
    return posLoanId && canPay(await getBarcode({ posLoanId }).unwrap()) ? posLoanId : undefined;
  };
}
