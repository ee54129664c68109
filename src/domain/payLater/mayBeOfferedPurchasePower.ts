import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { useGetLoansOverviewQuery, useGetPurchasePowerQuery } from './payLaterApi';
import { canShowPurchasePower, getIsLoanActive } from './payLaterRules';
import { usePayLaterEnabled } from './payLaterStatus';

type Customer = {
  hasPayLater: boolean;
  /** Dollars that the lender would still lend. */
  purchasePower: number;
  /** Nothing is late. Loans that aren't known invite nobody. */
  areLoansInOrder: boolean;
};

export const mayBeOfferedPurchasePower = (customer: Customer): boolean =>
  // Offers speak of whole dollars.
  customer.hasPayLater && customer.purchasePower >= 1 && customer.areLoansInOrder;

/** What decides about it. */
export function usePurchasePowerCustomer({ skip }: { skip: boolean }) {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const account = [{ accountId }, { skip: skip || !accountId }] as const;
  const power = useGetPurchasePowerQuery(...account);
  const overview = useGetLoansOverviewQuery(...account);
  const customer: Customer = {
    hasPayLater: usePayLaterEnabled(),
    purchasePower: power.isError ? 0 : (power.data?.purchase_power ?? 0),
    areLoansInOrder:
      overview.data?.loans.filter(getIsLoanActive).every(canShowPurchasePower) === true,
  };
  return { isLoading: power.isLoading || overview.isLoading, customer };
}
