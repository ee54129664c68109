import { useGetAutopayEligibilityQuery } from '@/domain/creditCard/creditCardApi';
import { useCreditCardAccount } from '@/domain/creditCard/useCreditCardAccount';

/** Whether the bills can be paid by themselves. Who has it so can always change it, or turn it off. */
export function useCanHaveAutopay() {
  const { ccAccountId: account_id = '', autopayEnabled } = useCreditCardAccount();
  const { data, isLoading } = useGetAutopayEligibilityQuery({ account_id }, { skip: !account_id });
  return { canHaveAutopay: autopayEnabled || data?.is_eligible !== false, isLoading };
}
