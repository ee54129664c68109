import { selectCreditBuilderIds } from '@/core/enrollments/enrollmentIdSelectors';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCreditBuilderPocketsQuery } from '@/domain/creditBuilder/creditBuilderPocketsApi';
import { selectDefaultCreditBuilderPocket } from '@/domain/creditBuilder/creditBuilderSelectors';
import { useIsSetAsideFundsAvailable } from '@/domain/creditBuilder/useIsSetAsideFundsAvailable';
import '@/domain/creditBuilder/strings';

/** For credit builder customers who could spare the sum now. */
export function useCreditBuilderSetAsideFundsTask() {
  const open = useOpenRoute('CreditBuilderDetail', {
    screen: 'CreditBuilderSetAsideFunds',
    params: { isModal: true },
  });
  const userId = useAppSelector(selectUserId);
  const pocketIds = useAppSelector(selectCreditBuilderIds) ?? '';
  const { isLoading } = useGetCreditBuilderPocketsQuery({ pocketIds }, { skip: !pocketIds });
  const isAvailable = useIsSetAsideFundsAvailable({ userId, pocketIds });
  const funds = useAppSelector(selectDefaultCreditBuilderPocket(pocketIds))?.set_aside_funds;
  if (isLoading || !isAvailable) return { isLoading };

  const amount = safeToCurrencyFormat({
    value: funds?.amount,
    includeCents: false,
    defaultValue: '0',
  });
  return {
    isLoading,
    task: {
      key: 'credit-builder-set-aside-funds-task-cell',
      testID: 'credit-builder-set-aside-funds-task',
      header: templateTs1('creditBuilderSetAsideFundsTaskTitle', { amount }),
      subheader: templateTs1('creditBuilderSetAsideFundsTaskSubTitle'),
      analytics: ['CreditBuilderSetAsideFundsTask'] as const,
      product: 'CreditBuilder' as const,
      onPress: open,
    },
  };
}
