import { RecurringTransferSelection } from '../transfer/RecurringTransferSelection';
import { useTransferSheet } from './TransferSheetContext';
import { useOutsideAccount } from './useOutsideAccount';

/** How often the money moves, once a bank account is chosen: cards take part only once. */
export function SheetRecurrence() {
  const { direction, recurringTransferState, setRecurringTransferState, ...sheet } =
    useTransferSheet();
  const { chosen } = useOutsideAccount();
  if (!chosen?.isLinkedAccount || sheet.isTransferRequestLoading) return null;
  return (
    <RecurringTransferSelection
      value={recurringTransferState}
      onChange={(value) => setRecurringTransferState(() => value)}
      allowsDirectDeposit={direction === 'to'}
      testID="transfer-sheet-recurrence"
    />
  );
}
