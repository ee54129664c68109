/*
 * Keeps the choices for adding money and derives from them the accounts, the rules' verdicts and
 * the transfer to send. The destination is settled first, because whether the wallet can be
 * offered depends on it; the source follows, and then the rules run on the pair. State holds ids
 * and not accounts, so each render looks the accounts up again in the store. The transfer stays
 * undefined until both accounts are known.
 */
import { useState } from 'react';
import { useKeypadAmount } from '@/components/keypad/KeypadScreen';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetUserACHTransferLimitsQuery } from '@/domain/bankingUser/bankingUsersApi';
import {
  isLinkedAccount,
  isRestrictedDebitAFTPocket,
} from '@/domain/transfers/accounts/accountKinds';
import { selectInitialAddMoneyDestinationPocket } from '@/domain/transfers/accounts/pocketAccountLists';
import { selectTransferAccountByTransferType } from '@/domain/transfers/accounts/preselectedAccount';
import {
  LinkedTransferAccount,
  type TransferAccount,
} from '@/domain/transfers/accounts/TransferAccount';
import { selectTransferAccountById } from '@/domain/transfers/accounts/transferAccountSelectors';
import { useActivityAhead } from '@/domain/transfers/execution/useTransferQueries';
import {
  DEFAULT_RECURRING_TRANSFER_STATE,
  startRecurrence,
} from '@/domain/transfers/recurringTransfers';
import { runAddMoneyRules } from '@/domain/transfers/rules/transferAmountRules';
import { useTransferPermissions } from '@/domain/transfers/rules/useTransferPermissions';
import { useTransferRules } from '@/domain/transfers/rules/useTransferRules';
import { createUuid } from '@/platform/createUuid';
import { deviceWalletAccount, useWalletTopUp } from '../mobilePay/useWalletTopUp';
import type { TransferParams } from '../routes';
import type { LinkedAccountBalances } from '../sheets/useExecuteLinkedAccountsBalanceInquiry';
import { useChoiceFromParams } from '../useChoiceFromParams';

/** What the customer has chosen so far, and whether it makes a transfer. */
export function useAddMoneyForm(params: TransferParams, balances: LinkedAccountBalances) {
  const userId = useAppSelector(selectUserId);
  const [toId, setToId] = useState(params.toAccountId);
  const keypadAmount = useKeypadAmount();
  const { amount } = keypadAmount;
  // Made once, on the first render, and kept while the screen lives. Repeated attempts therefore
  // carry the same idempotency key, where a key made per render would make each look like a new
  // transfer.
  const [screenKey] = useState(() => params.idempotencyKey || createUuid());
  const [recurrence, setRecurringTransfer] = useState(() => startRecurrence(params.isRecurrent));

  const chosenPocket = useAppSelector(selectTransferAccountById({ userId, accountId: toId }));
  const checking = useAppSelector(selectInitialAddMoneyDestinationPocket({ userId }));
  // Where the chosen one was deleted on another device, the money mustn't go elsewhere unasked.
  const toAccount = toId ? chosenPocket : checking;
  const source = useAddMoneySource(params, amount, toAccount);
  const { fromAccount } = source;
  // A debit card always gets the default here, whatever was chosen. The choice itself stays in
  // state, so it applies again when the customer switches back to a bank account.
  const recurringTransfer = fromAccount?.isDebitCard
    ? DEFAULT_RECURRING_TRANSFER_STATE
    : recurrence;
  useActivityAhead(toAccount);

  const { data: achLimits } = useGetUserACHTransferLimitsQuery({ userId });
  const pairRules = useTransferRules({
    fromAccount,
    toAccount,
    transferAmount: amount,
    recurringTransferState: recurringTransfer,
  });
  const input = {
    amount,
    // Of no concern to cards, which have limits of their own.
    userACHTransferLimit: fromAccount?.isDebitCard ? undefined : achLimits,
    recurringTransferOptions: recurringTransfer,
    product: params.product,
    wirelessAmountNeeded: params.wirelessAmountNeeded,
  };
  // What the source holds is left to the sheet: only there can another one be chosen.
  const amountRules = runAddMoneyRules(input);
  // The same rules again, now with the source and its freshest balance. A refusal here comes
  // before the verdict on the pair, which counts only once this run allows the transfer.
  // amountRules never see the source, so the keypad can let an amount through that `rules` later
  // refuses.
  const sourceRules = runAddMoneyRules({
    ...input,
    fromAccount: withBalance(fromAccount, balances),
  });

  return {
    ...source,
    toAccount,
    // Takes a whole account from the sheet but keeps its id alone.
    setToAccount: ({ id }: { id: string }) => setToId(id),
    ...keypadAmount,
    recurringTransfer,
    setRecurringTransfer,
    amountRules,
    rules: sourceRules.allow ? pairRules : sourceRules,
    transfer: fromAccount &&
      toAccount && {
        fromAccount,
        toAccount,
        amount,
        recurringTransfer,
        idempotencyKey: screenKey,
        check: 'as often as asked' as const,
      },
  };
}

/** What the other bank has just told counts for more than what the list remembers. */
export const withBalance = (
  account: TransferAccount | undefined,
  balances: LinkedAccountBalances,
) =>
  isLinkedAccount(account) && balances.has(account.id)
    ? new LinkedTransferAccount({ ...account.account, available_balance: balances.get(account.id) })
    : account;

/** Where the money comes from: a card, an account at another bank, or the phone's wallet. */
function useAddMoneySource(params: TransferParams, amount: number, to?: TransferAccount) {
  // The wallet row is on unless the route turns it off.
  const { transferType, isRecurrent, enableMobilePaymentRow = true } = params;
  const userId = useAppSelector(selectUserId);
  const [fromId, setFromId] = useChoiceFromParams(params.fromAccountId);
  const { userCanTransferFromLinkedAccount } = useTransferPermissions();
  const account = useAppSelector(
    selectTransferAccountByTransferType({
      userId,
      direction: 'from',
      fromAccountId: fromId,
      transferType,
      userCanTransferFromLinkedAccount,
    }),
  );
  const { canPay, ...topUp } = useWalletTopUp(amount, to?.id);
  // The wallet has to pass every one of these: it can pay, the route doesn't hide it, the transfer
  // isn't recurrent, and the destination isn't restricted for such debits.
  const isOffered =
    canPay && enableMobilePaymentRow && !isRecurrent && !isRestrictedDebitAFTPocket(to);
  // Tied to the offer and not just to the chosen id. If the wallet is chosen and the destination
  // then changes to a restricted pocket, this turns false and fromAccount falls back to the
  // selector's account, so a wallet that is no longer offered can't remain the source.
  const isSelected = isOffered && fromId === deviceWalletAccount.id;
  return {
    fromAccount: isSelected ? deviceWalletAccount : account,
    setFromAccount: ({ id }: { id: string }) => setFromId(id),
    wallet: {
      ...topUp,
      isOffered,
      isSelected,
      // Switching the wallet off clears the choice instead of bringing back the account chosen
      // before it; the selector then decides without an id.
      select: (isWanted: boolean) => setFromId(isWanted ? deviceWalletAccount.id : undefined),
    },
  };
}
