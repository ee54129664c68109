/*
 * Lets the customer pick the receiving pocket and confirm on the same page. Pockets come from
 * useSheetAccounts, the pick goes through setToAccount into the shared sheet state, and the footer
 * reads the transfer from there.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { PocketRows } from './PocketRows';
import { SheetConfirm } from './SheetConfirm';
import { useTransferSheet } from './TransferSheetContext';
import { useSheetAccounts } from './useSheetAccounts';
import '@/domain/transfers/texts/strings';

/** Into which other pocket of the customer's the money goes. */
export function TransferDestinationSelectorSheet() {
  const { toAccount, setToAccount } = useTransferSheet();
  const { pockets } = useSheetAccounts();
  // The button waits until toAccount matches a listed pocket by id, so a destination from outside
  // the list leaves it disabled. With no pockets a text takes the place of the rows, and the
  // footer stays but can't be ready.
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
          analyticsName="TransferDestinationSelectorRow"
        />
      )}
    </ActionSheetScrollLayout>
  );
}
