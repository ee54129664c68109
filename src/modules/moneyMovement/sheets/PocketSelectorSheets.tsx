/*
 * Holds two pages for picking one of the customer's pockets. The source page takes its list,
 * current choice and setter from the direction of the money, and closes the sheet once a pocket is
 * picked. The destination page stays open after a pick, since its footer still has to confirm the
 * transfer. Both write the choice straight into the shared sheet state.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { PocketRows } from '@/components/pockets/PocketRows';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useOfferedAccounts } from '@/domain/transfers/accounts/useOfferedAccounts';
import { SheetConfirm } from './SheetConfirm';
import { useTransferSheet } from './TransferSheetContext';
import { useSheetAccounts } from './useSheetAccounts';
import './strings';

/** Which of the customer's own pockets the money goes into, or comes from. */
export function TransferSourceSelectorSheet() {
  const { isMoneyOut, product, isTransferRequestLoading, ...sheet } = useTransferSheet();
  const { pockets } = useOfferedAccounts(isMoneyOut ? 'from' : 'to', {});
  // The customer's pocket is the from side when money goes out and the to side when it comes in.
  // List, choice and setter must flip together, or a pick would land on the wrong side of the
  // transfer.
  const chosen = isMoneyOut ? sheet.fromAccount : sheet.toAccount;
  const choose = isMoneyOut ? sheet.setFromAccount : sheet.setToAccount;
  return (
    <ActionSheetScrollLayout testID="transfer-source-selector">
      <PocketRows
        pockets={pockets}
        chosen={chosen}
        onChoose={(pocket) => {
          // Picking is the whole task of this page, so it closes without a confirm button.
          choose(pocket);
          sheet.closeBottomSheet();
        }}
        disabled={isTransferRequestLoading}
        product={product}
        analyticsName="TransferSourceSelectorRow"
      />
    </ActionSheetScrollLayout>
  );
}

/** Into which other pocket of the customer's the money goes. */
export function TransferDestinationSelectorSheet() {
  const { toAccount, setToAccount, product, isTransferRequestLoading } = useTransferSheet();
  // The footer is ready only while toAccount is in this list: a destination set elsewhere, such as
  // an outside card, doesn't count, and an empty list keeps it disabled.
  const { pockets } = useSheetAccounts();
  return (
    <ActionSheetScrollLayout
      footer={
        <SheetConfirm isReady={pockets.some(({ id }) => id === toAccount?.id)} isBetweenPockets />
      }
      testID="transfer-destination-selector"
    >
      {pockets.length === 0 ? (
        <Text variant="body-m-regular" color="contentSecondary" marginVertical="m">
          {templateTs1('transferSheetNoPockets')}
        </Text>
      ) : (
        <PocketRows
          pockets={pockets}
          chosen={toAccount}
          onChoose={setToAccount}
          disabled={isTransferRequestLoading}
          product={product}
          analyticsName="TransferDestinationSelectorRow"
        />
      )}
    </ActionSheetScrollLayout>
  );
}
