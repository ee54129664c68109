import { useOfferedAccounts } from '../transfer/useOfferedAccounts';
import { useTransferSheet } from './TransferSheetContext';

/** The accounts outside that go with the pocket chosen, on the side that the sheet leaves open. */
export function useSheetAccounts() {
  const { direction, fromAccount, toAccount } = useTransferSheet();
  const isMoneyOut = direction === 'to';
  return useOfferedAccounts(
    isMoneyOut ? 'to' : 'from',
    isMoneyOut ? { from: fromAccount } : { to: toAccount },
  );
}
