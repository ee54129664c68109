import { useOfferedAccounts } from '../transfer/useOfferedAccounts';
import { useTransferSheet } from './TransferSheetContext';

/** The accounts that go with the pocket chosen, on the side that the sheet leaves open. */
export function useSheetAccounts() {
  const { direction, fromAccount, toAccount, isToAccountFixed } = useTransferSheet();
  const isMoneyOut = direction === 'to';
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
