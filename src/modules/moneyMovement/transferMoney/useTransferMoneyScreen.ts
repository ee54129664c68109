import { useNavigation } from '@react-navigation/native';
import { useScreenFocusTimer } from '@/core/monitoring/useScreenFocusTimer';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { useTransferQueries } from '@/domain/transfers/execution/useTransferQueries';
import { useTransferCompletionCallback } from '../progress/useTransferCompletionCallback';
import { useTransferToast } from '../progress/useTransferToast';
import type { TransferParams } from '../routes';
import {
  type SheetPage,
  type SheetPageName,
  type TransferSheet,
  useTransferSheetHandle,
} from '../sheets/TransferSheetContext';
import { useAnalyticsScreen } from '../useAnalyticsScreen';
import { useTransferMoney } from './useTransferMoney';
import { useTransferMoneyForm } from './useTransferMoneyForm';

type Form = ReturnType<typeof useTransferMoneyForm>;

/** Everything that the transfer-money screen shows and does. */
export function useTransferMoneyScreen(params: TransferParams) {
  const { product = 'Cash', isRecurrent = false } = params;
  const userId = useAppSelector(selectUserId);
  const { isLoading, arePocketsMissing: hasFailed } = useTransferQueries({ userId });
  const leave = useTransferCompletionCallback(useNavigation());
  const showToast = useTransferToast(product);
  const {
    actionSheetRef,
    openAt,
    closeSheet,
    parentNavigate,
    firstPage: firstPageName,
  } = useTransferSheetHandle();
  const form = useTransferMoneyForm(params);

  useScreenFocusTimer('TransferMoney');
  useAnalyticsScreen({
    predicate: !isLoading && !hasFailed,
    analytics: ['TransferMoneyScreenReady', { transferType: params.transferType, isRecurrent }],
  });

  const transferMoney = useTransferMoney({
    transfer: form.transfer,
    rules: form.rules,
    closeSheet,
    onMoved(transfer, transferType) {
      leave(product, params.completionParams);
      showToast(transfer, transferType);
    },
  });

  const sheet: TransferSheet = {
    direction: 'to',
    transferAmount: form.amount,
    fromAccount: form.fromAccount,
    toAccount: form.toAccount,
    isToAccountFixed: form.isToAccountFixed,
    isRecurrent,
    isTransferRequestLoading: transferMoney.isUnderWay,
    isCheckingTransfer: transferMoney.isChecking,
    setFromAccount: form.setFromAccount,
    setToAccount: form.setToAccount,
    parentNavigate,
    onTransferPress: transferMoney.confirm,
    recurringTransferState: form.recurringTransfer,
    setRecurringTransferState: form.setRecurringTransfer,
    closeBottomSheet: closeSheet,
    product,
    enableExternalLinkedAccountRow: form.offersBanks,
  };
  const firstPage: SheetPage = {
    name: firstPageName,
    params: { isRecurrent, transferType: transferTypeOf(form), closeOnSelect: true },
  };

  return {
    form,
    product,
    isLoading,
    hasFailed,
    refusal: isLoading ? undefined : form.refusal,
    hint: usePaymentInDoubt({ to: 'accounts', isBusy: transferMoney.isUnderWay }),
    canContinue: !isLoading && form.fromAccount !== undefined && form.isAmountAllowed,
    chooseDestination: () => openAt(destinationPageOf(form, isRecurrent)),
    chooseSource:
      params.accountSelectOptions?.canChangeFromAccount === false
        ? undefined
        : () => openAt('TransferSourceSelectorSheet'),
    stepUp: transferMoney.stepUp,
    sheet: { actionSheetRef, sheet, firstPage },
  };
}

function destinationPageOf(form: Form, isRecurrent: boolean): SheetPageName {
  if (form.segment === 'internal') return 'TransferDestinationSelectorSheet';
  // Only banks take money again and again, so there is no speed to choose.
  return form.isToAccountFixed || isRecurrent
    ? 'TransferAccountSelectorSheet'
    : 'TransferSpeedSelectorSheet';
}

function transferTypeOf({ segment, toAccount }: Form): TransferType {
  if (segment === 'internal') return 'pocket-to-pocket';
  return toAccount?.isDebitCard ? 'pocket-to-debit-card' : 'pocket-to-external';
}
