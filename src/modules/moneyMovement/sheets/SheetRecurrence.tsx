/*
 * Offers the switch that turns a single transfer into a repeating one. It reads both accounts from
 * the sheet context, asks the recurring rules about the pair and the permissions about the
 * customer, and writes the result to the shared recurringTransferState.
 */
import { SwitchCell } from 'vantu-ui/molecules/cells/SwitchCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import { startRecurrence } from '@/domain/transfers/recurringTransfers';
import { runRecurringTransferRules } from '@/domain/transfers/rules/transferRules';
import { useTransferPermissions } from '../transfer/useTransferPermissions';
import { useTransferSheet } from './TransferSheetContext';
import '@/domain/transfers/texts/strings';

/** Makes a single transfer one that repeats, where its accounts allow that. */
export function SheetRecurrence() {
  const { fromAccount: from, toAccount: to, ...sheet } = useTransferSheet();
  const { userCanRepeatTransfers } = useTransferPermissions();
  const canRepeat = from && runRecurringTransferRules({ from, to }).allow;
  // Each reason alone hides the switch: already recurrent, no source or a pair the rules refuse,
  // or a customer without the permission.
  if (sheet.isRecurrent || !canRepeat || !userCanRepeatTransfers) return null;
  return (
    <SwitchCell
      leftColumnPrimaryLabel={templateTs1('transferSheetRepeatLabel')}
      value={sheet.recurringTransferState.enabled}
      onValueChange={(isOn) => sheet.setRecurringTransferState(() => startRecurrence(isOn))}
      disabled={sheet.isTransferRequestLoading}
      product={sheet.product}
      analytics={['TransferRecurrenceSwitch']}
      testID="transfer-sheet-recurrence"
    />
  );
}
