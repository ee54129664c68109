import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { useOfferedAccounts } from '../transfer/useOfferedAccounts';
import { PocketRows } from './PocketRows';
import { useTransferSheet } from './TransferSheetContext';

/** Which of the customer's own pockets the money goes into, or comes from. */
export function TransferSourceSelectorSheet() {
  const sheet = useTransferSheet();
  const isMoneyOut = sheet.direction === 'to';
  const { pockets } = useOfferedAccounts(isMoneyOut ? 'from' : 'to', {});
  const chosen = isMoneyOut ? sheet.fromAccount : sheet.toAccount;
  const choose = isMoneyOut ? sheet.setFromAccount : sheet.setToAccount;
  return (
    <ActionSheetScrollLayout testID="transfer-source-selector">
      <PocketRows
        pockets={pockets}
        chosen={chosen}
        onChoose={(pocket) => {
          choose(pocket);
          sheet.closeBottomSheet();
        }}
        analyticsName="TransferSourceSelectorRow"
      />
    </ActionSheetScrollLayout>
  );
}
