import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { useTransferQueries } from '@/domain/transfers/execution/useTransferQueries';
import { isRepeated } from '@/domain/transfers/recurringTransfers';
import { explainRefusal } from '@/domain/transfers/texts/resultTexts';
import type { GoalTransferParams } from '@/modules/savePocket/routes';
import { type TransferSheet, useTransferSheetHandle } from '../sheets/TransferSheetContext';
import { useExecuteLinkedAccountsBalanceInquiry } from '../sheets/useExecuteLinkedAccountsBalanceInquiry';
import { useFundGoal } from './useFundGoal';
import { useGoalTransferForm } from './useGoalTransferForm';

/** Everything that the screen for money into a goal shows and does. */
export function useSavePocketGoalTransferScreen(params: GoalTransferParams) {
  const userId = useAppSelector(selectUserId);
  const { isLoading, arePocketsMissing } = useTransferQueries({ userId });
  const { results } = useExecuteLinkedAccountsBalanceInquiry({ skip: isLoading });
  const { actionSheetRef, firstPage, openAt, closeSheet, parentNavigate } =
    useTransferSheetHandle();
  const form = useGoalTransferForm(params, results);
  const { rules } = form;
  const review = () => openAt('SavePocketRecurringTransferDetailsSheet');
  const funding = useFundGoal({
    params,
    transfer: form.transfer,
    rules,
    openSheet: review,
    closeSheet,
    clearAmount: form.clearAmount,
  });
  const refusal =
    form.amount > 0 && !isLoading ? explainRefusal(rules, form.fromAccount) : undefined;

  const sheet: TransferSheet = {
    direction: 'out',
    transferAmount: form.amount,
    fromAccount: form.fromAccount,
    toAccount: form.toAccount,
    isRecurrent: isRepeated(form.recurringTransfer),
    isTransferRequestLoading: funding.isBusy,
    isCheckingTransfer: funding.isChecking,
    setFromAccount: form.setFromAccount,
    setToAccount: () => {},
    parentNavigate,
    onTransferPress: funding.confirm,
    linkedAccountsWithBalance: results,
    recurringTransferState: form.recurringTransfer,
    setRecurringTransferState: form.setRecurringTransfer,
    closeBottomSheet: closeSheet,
    product: 'Savings',
    enableExternalLinkedAccountRow: true,
    goal: { missing: form.missing, refusal },
  };
  return {
    form,
    funding,
    isLoading,
    hasFailed: arePocketsMissing,
    refusal,
    hint: usePaymentInDoubt({ to: 'accounts', isBusy: funding.isBusy }),
    canContinue: !isLoading && form.amount > 0,
    review,
    chooseSource:
      params.accountSelectOptions?.canChangeFromAccount === false
        ? undefined
        : () => openAt('SavePocketTransferSourceSelectorSheet'),
    sheet: {
      actionSheetRef,
      sheet,
      firstPage: {
        name: firstPage,
        params: { isRecurrent: sheet.isRecurrent, closeOnSelect: true },
      },
    },
  };
}
