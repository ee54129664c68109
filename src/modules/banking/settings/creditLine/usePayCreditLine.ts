/*
 * Keeps the state of a payment from checking to a credit line in two steps. choose stores an
 * amount and opens the confirmation; pay closes it and executes the transfer, and cancel only
 * closes it. The transfer rules are worked out for the stored amount on each render, so refusal
 * follows the choice. Success shows a toast and leaves the screen, while an error opens a modal
 * and stays.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useToast } from 'vantu-ui/organisms/toast/useToast';
import { toCurrencyFormat } from '@/core/format/currency';
import { useLoader } from '@/core/loader/useLoader';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingPocket } from '@/domain/banking/endpoints';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { PocketTransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { explainTransferError } from '@/domain/transfers/execution/explainTransferError';
import { usePaymentInDoubt } from '@/domain/transfers/execution/usePaymentInDoubt';
import { useTransferMutation } from '@/domain/transfers/execution/useTransferMutation';
import { useActivityAhead } from '@/domain/transfers/execution/useTransferQueries';
import { DEFAULT_RECURRING_TRANSFER_STATE } from '@/domain/transfers/recurringTransfers';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import '../strings';

/** Pays a credit line back from checking: an amount is chosen first, and then confirmed. */
export function usePayCreditLine(creditLine: BankingPocket) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const toast = useToast();
  const userId = useAppSelector(selectUserId);
  const checking = useAppSelector(selectDefaultSpendPocket(userId));
  const { executeTransfer, isMutationLoading } = useTransferMutation();
  const [amount, setAmount] = useState(0);
  const [isConfirming, setIsConfirming] = useState(false);
  // True once the reply to a transfer was lost; it only changes the text of the loader.
  const [isChecking, setIsChecking] = useState(false);
  // Checking may be missing from the store, whereas the credit line is required by the signature.
  const fromAccount = checking && new PocketTransferAccount(checking);
  const toAccount = new PocketTransferAccount(creditLine);
  useActivityAhead(fromAccount);
  const rules = useTransferRules({
    fromAccount,
    toAccount,
    transferAmount: amount,
    recurringTransferState: DEFAULT_RECURRING_TRANSFER_STATE,
  });
  // The same loader stays up for the whole mutation and changes its title if the reply is lost.
  useLoader({
    isLoading: isMutationLoading,
    loadingText: {
      title: templateTs1(isChecking ? 'creditLineCheckingText' : 'creditLinePayingText'),
    },
    skipDelay: true,
  });

  function pay() {
    setIsConfirming(false);
    // Clears what an earlier attempt may have left, so the loader starts with the paying text
    // again.
    setIsChecking(false);
    // Without a checking account the confirmation closes and nothing is sent.
    if (!fromAccount) return;
    void executeTransfer({
      fromAccount,
      toAccount,
      amount,
      recurringTransfer: DEFAULT_RECURRING_TRANSFER_STATE,
      onReplyLost: () => setIsChecking(true),
      onError: (error) => dispatch(showErrorModal(explainTransferError(error))),
      // The customer may have moved to another screen before the reply came; going back then would
      // close the wrong one.
      onSuccess() {
        toast.show({
          header: templateTs1('creditLinePaidToast', { amount: toCurrencyFormat(amount) }),
          product: 'Cash',
        });
        // What is owed is read anew by whoever comes back.
        if (navigation.isFocused()) navigation.goBack();
      },
    });
  }

  return {
    amount,
    isConfirming,
    // Amount and confirmation are set together, so the confirmation always shows the amount just
    // chosen.
    choose(chosen: number) {
      setAmount(chosen);
      setIsConfirming(true);
    },
    // The amount is kept; only the confirmation is withdrawn.
    cancel: () => setIsConfirming(false),
    pay,
    checking,
    /** Why the chosen amount can't be paid, as far as there is something to say. */
    refusal: rules.allow ? undefined : (rules.display && rules.reason) || '',
    inDoubt: usePaymentInDoubt({ to: 'accounts', isBusy: isMutationLoading }),
  };
}
