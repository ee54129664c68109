/*
 * Joins the form, the transfer and the bottom sheet into the props of the add-money screen.
 * Balances of linked accounts flow into the form, the form's transfer and verdict flow into
 * useAddMoney, and its confirm function and progress go to the sheet. Choices made in the sheet
 * are written back to the form, so the next render works out the rules and the transfer anew.
 * After a success the screen is left and a toast is shown.
 */
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useChecklistOptimisticCacheUpdate } from '@/domain/activationChecklist/useChecklistOptimisticCacheUpdate';
import {
  isDebitCardToPocketTransfer,
  type TransferType,
} from '@/domain/transfers/accounts/transferTypes';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { useTransferQueries } from '@/domain/transfers/execution/useTransferQueries';
import { useTransferCompletionCallback } from '../progress/useTransferCompletionCallback';
import { useTransferToast } from '../progress/useTransferToast';
import type { TransferParams } from '../routes';
import { type TransferSheet, useTransferSheetHandle } from '../sheets/TransferSheetContext';
import { useExecuteLinkedAccountsBalanceInquiry } from '../sheets/useExecuteLinkedAccountsBalanceInquiry';
import { useAddMoney } from './useAddMoney';
import { useAddMoneyForm } from './useAddMoneyForm';

/** Everything that the add-money screen shows and does. */
export function useAddMoneyScreen(params: TransferParams) {
  const { product = 'Cash', transferType, isRecurrent = false } = params;
  const userId = useAppSelector(selectUserId);
  const { isLoading, arePocketsMissing } = useTransferQueries({ userId });
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const showToast = useTransferToast(product);
  const completeTask = useChecklistOptimisticCacheUpdate();
  const leave = useTransferCompletionCallback(navigation);
  // The balance inquiry is skipped while the accounts are still loading. Its results serve twice:
  // the form judges the source by them, and the sheet receives them for its list.
  const { results } = useExecuteLinkedAccountsBalanceInquiry({ skip: isLoading });
  const { actionSheetRef, firstPage, openAt, closeSheet, parentNavigate } =
    useTransferSheetHandle();
  const form = useAddMoneyForm(params, results);
  const { wallet } = form;

  // Serves both the continue button and the way back from a partial offer, so both open the same
  // page: the cards for 'Wireless' paid by debit card, the speed selector otherwise.
  const chooseSource = () => openAt(getInitialAddMoneyRouteName(product, transferType));

  const addMoney = useAddMoney({
    transfer: form.transfer,
    rules: form.rules,
    product,
    openSheet: chooseSource,
    closeSheet,
    clearAmount: form.clearAmount,
    // The type comes from the finished transfer and not from the route, since the customer may
    // have picked another source in the sheet. Only a debit card transfer ticks off the checklist
    // task.
    onAdded(transfer, type) {
      if (isDebitCardToPocketTransfer(type)) completeTask('debit-funding');
      leave(product, params.completionParams);
      showToast(transfer, type);
    },
  });

  const sheet: TransferSheet = {
    direction: 'out',
    transferAmount: form.amount,
    fromAccount: form.fromAccount,
    toAccount: form.toAccount,
    isRecurrent,
    isTransferRequestLoading: addMoney.isUnderWay,
    isCheckingTransfer: addMoney.isChecking,
    setFromAccount: form.setFromAccount,
    setToAccount: form.setToAccount,
    parentNavigate,
    // Confirming has this one function behind it. The wallet's button hands it to wallet.pay when
    // the rules allow, and calls it directly when they don't, so that the refusal is reported
    // without opening the wallet.
    onTransferPress: () => void addMoney.confirm(),
    enableMobilePaymentRow: wallet.isOffered,
    isMobilePaySelected: wallet.isSelected,
    setIsMobilePaySelected: wallet.select,
    // Nobody is asked to pay what would then be refused.
    onTransferWithMobilePayPress: () =>
      void (form.rules.allow ? wallet.pay(addMoney.confirm) : addMoney.confirm()),
    wasMobilePayLeft: wallet.wasNotPaid,
    linkedAccountsWithBalance: results,
    recurringTransferState: form.recurringTransfer,
    setRecurringTransferState: form.setRecurringTransfer,
    closeBottomSheet: closeSheet,
    product,
    enableExternalLinkedAccountRow: params.enableExternalLinkedAccountRow ?? true,
  };

  // The keypad goes by amountRules, not by the full verdict, because the source can still change
  // in the sheet. With an amount of 0 the customer can't continue but sees no refusal either; with
  // 50 refused by the rules, the reason appears. A pocket that may not be changed gets no press
  // handler at all.
  return {
    form,
    product,
    isLoading,
    hasFailed: arePocketsMissing,
    canContinue:
      !isLoading && form.toAccount !== undefined && form.amount > 0 && form.amountRules.allow,
    refusal: form.amount > 0 && !form.amountRules.allow ? form.amountRules.reason : undefined,
    hint: usePaymentInDoubt({ to: 'accounts', isBusy: addMoney.isUnderWay }),
    chooseSource,
    choosePocket:
      params.accountSelectOptions?.canChangeToAccount === false
        ? undefined
        : () => openAt('TransferSourceSelectorSheet'),
    partialDebit: addMoney.partialDebit,
    sheet: {
      actionSheetRef,
      sheet,
      // Who comes by a link has no type yet, and the sheet would have no title.
      firstPage: {
        name: firstPage,
        params: { isRecurrent, transferType: transferType ?? 'debit-card-to-pocket' },
      },
    },
  };
}

/** Who pays for a phone plan by card goes straight to the cards. */
export const getInitialAddMoneyRouteName = (product?: ProductName, transferType?: TransferType) =>
  product === 'Wireless' && isDebitCardToPocketTransfer(transferType)
    ? 'TransferAccountSelectorSheet'
    : 'TransferSpeedSelectorSheet';
