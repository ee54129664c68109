import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { useOfferedAccounts } from '@/domain/transfers/accounts/useOfferedAccounts';
import {
  getAccountDescription,
  getAccountDisplayName,
} from '@/domain/transfers/texts/accountTexts';
import { SheetConfirm } from './SheetConfirm';
import { useTransferSheet } from './TransferSheetContext';
import { useSheetAccounts } from './useSheetAccounts';
import './strings';

/** Which of the customer's own pockets the money goes into, or comes from. */
export function TransferSourceSelectorSheet() {
  const { isMoneyOut, ...sheet } = useTransferSheet();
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

/** Into which other pocket of the customer's the money goes. */
export function TransferDestinationSelectorSheet() {
  const { toAccount, setToAccount } = useTransferSheet();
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
          analyticsName="TransferDestinationSelectorRow"
        />
      )}
    </ActionSheetScrollLayout>
  );
}

interface PocketRowsProps {
  pockets: TransferAccount[];
  chosen?: TransferAccount;
  onChoose: (pocket: TransferAccount) => void;
  analyticsName: string;
}

/** The customer's own pockets with what they hold, to pick one from. */
function PocketRows({ pockets, chosen, onChoose, analyticsName }: PocketRowsProps) {
  const { product, isTransferRequestLoading } = useTransferSheet();
  return (
    <Box role="radiogroup">
      {pockets.map((pocket, index) => (
        <RightCheckmarkCell
          key={pocket.id}
          LeftmostColumn={<TransferIcon transferAccount={pocket} product={product} />}
          leftColumnPrimaryLabel={getAccountDisplayName(pocket)}
          multilinePrimaryLabel
          leftColumnSecondaryLabel={getAccountDescription({ baseAccount: pocket })}
          borderBottom={index < pockets.length - 1}
          selected={pocket.id === chosen?.id}
          disabled={isTransferRequestLoading}
          onChange={() => onChoose(pocket)}
          product={product}
          analytics={[analyticsName]}
          testID={`transfer-pocket-${pocket.id}`}
        />
      ))}
    </Box>
  );
}
