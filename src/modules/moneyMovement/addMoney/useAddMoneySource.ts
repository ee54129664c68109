/*
 * Resolves the source of an add-money payment from one piece of state, the chosen account id,
 * which starts as the route's `fromAccountId`. A store selector turns that id into an account,
 * while the device wallet is recognised by its own id and takes the selector's place as long as it
 * is offered. Choosing an account and switching the wallet on both write that same id, so the two
 * choices can't hold at once.
 */
import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { isRestrictedDebitAFTPocket } from '@/domain/transfers/accounts/accountKinds';
import { selectTransferAccountByTransferType } from '@/domain/transfers/accounts/preselectedAccount';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { deviceWalletAccount } from '../mobilePay/deviceWalletAccount';
import { useWalletTopUp } from '../mobilePay/useWalletTopUp';
import type { TransferParams } from '../navigation/routes';
import { useTransferPermissions } from '../transfer/useTransferPermissions';

/** Where the money comes from: a card, an account at another bank, or the phone's wallet. */
export function useAddMoneySource(params: TransferParams, amount: number, to?: TransferAccount) {
  const { transferType, isRecurrent, enableMobilePaymentRow = true } = params;
  const userId = useAppSelector(selectUserId);
  const [fromId, setFromId] = useState(params.fromAccountId);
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
  const isOffered =
    canPay && enableMobilePaymentRow && !isRecurrent && !isRestrictedDebitAFTPocket(to);
  // Testing the offer again means that a wallet id left in the state stops counting once the offer
  // lapses, for example when `to` becomes a restricted pocket.
  const isSelected = isOffered && fromId === deviceWalletAccount.id;
  return {
    fromAccount: isSelected ? deviceWalletAccount : account,
    setFromAccount: ({ id }: { id: string }) => setFromId(id),
    wallet: {
      ...topUp,
      isOffered,
      isSelected,
      // Switching the wallet off clears the id rather than bringing back the account chosen before
      // it, so the selector is asked without one.
      select: (isWanted: boolean) => setFromId(isWanted ? deviceWalletAccount.id : undefined),
    },
  };
}
