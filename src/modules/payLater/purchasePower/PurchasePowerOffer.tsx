import { selectLoansAccountId } from '@/core/enrollments/enrollmentIdSelectors';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import type { PayLaterLoan } from '@/domain/payLater/endpoints';
import { useGetLoansOverviewQuery, useGetPurchasePowerQuery } from '@/domain/payLater/payLaterApi';
import {
  canShowPurchasePower,
  hasOnlyOneLoanPurchasePowerInProgress,
} from '@/domain/payLater/payLaterRules';
import { PurchasePowerTuckUnderCell } from './PurchasePowerTuckUnderCell';

/** Under a loan that goes well, unless others would repeat it. */
export function PurchasePowerOffer({ loan }: { loan: PayLaterLoan }) {
  const accountId = useAppSelector(selectLoansAccountId) ?? '';
  const account = [{ accountId }, { skip: !accountId || !canShowPurchasePower(loan) }] as const;
  const { currentData } = useGetPurchasePowerQuery(...account);
  const { currentData: overview } = useGetLoansOverviewQuery(...account);
  const open = useOpenRoute('PayLater', { screen: 'PayLaterPurchasePower' });

  const amount = currentData?.purchase_power ?? 0;
  if (amount <= 0 || !hasOnlyOneLoanPurchasePowerInProgress(overview?.loans ?? [])) return null;
  return (
    <PurchasePowerTuckUnderCell
      purchasePowerAmount={amount}
      onPress={open}
      marginHorizontal="none"
      marginBottom="m"
    />
  );
}
