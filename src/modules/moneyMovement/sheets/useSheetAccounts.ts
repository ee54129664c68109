import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { useOfferedAccounts } from '@/domain/transfers/accounts/useOfferedAccounts';
import { useTransferSheet } from './TransferSheetContext';

/** The accounts that go with the pocket chosen, on the side that the sheet leaves open. */
export function useSheetAccounts() {
  const { isMoneyOut, fromAccount, toAccount, isToAccountFixed } = useTransferSheet();
  const offered = useOfferedAccounts(
    isMoneyOut ? 'to' : 'from',
    isMoneyOut ? { from: fromAccount } : { to: toAccount },
  );
  if (!isToAccountFixed) return offered;
  return {
    pockets: toAccount?.isPocketAccount ? [toAccount] : [],
    linkedAccounts: toAccount?.isLinkedAccount ? [toAccount] : [],
    debitCards: toAccount?.isDebitCard ? [toAccount] : [],
  };
}

/** The card or bank account on the side that the sheet leaves open. */
export function useOutsideAccount() {
  const { isMoneyOut, fromAccount, toAccount, setFromAccount, setToAccount } = useTransferSheet();
  const account = isMoneyOut ? toAccount : fromAccount;
  const cardType: TransferType = isMoneyOut ? 'pocket-to-debit-card' : 'debit-card-to-pocket';
  const bankType: TransferType = isMoneyOut ? 'pocket-to-external' : 'external-to-pocket';
  return {
    chosen: account?.isPocketAccount ? undefined : account,
    choose: isMoneyOut ? setToAccount : setFromAccount,
    cardType,
    bankType,
  };
}
