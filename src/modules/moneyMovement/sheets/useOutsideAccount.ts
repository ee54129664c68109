import type { TransferType } from '@/domain/transfers/accounts/transferTypes';
import { useTransferSheet } from './TransferSheetContext';

/** The card or bank account on the side that the sheet leaves open. */
export function useOutsideAccount() {
  const { direction, fromAccount, toAccount, setFromAccount, setToAccount } = useTransferSheet();
  const isMoneyOut = direction === 'to';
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
