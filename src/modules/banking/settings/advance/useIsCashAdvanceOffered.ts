import { useCashAdvanceAccount } from '@/domain/cashAdvance/useCashAdvanceAccount';

/** Whether the customer has Tamlo Advance, or could have it. */
export function useIsCashAdvanceOffered(): boolean {
  const { cashAdvanceAccountId, canRequestCashAdvance } = useCashAdvanceAccount();
  return cashAdvanceAccountId !== undefined || canRequestCashAdvance;
}
