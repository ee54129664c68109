import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/RightCheckmarkCell';
import { ActionSheetScrollLayout } from 'vantu-ui/organisms/actionSheet/ActionSheetScrollLayout';
import { TransferIcon } from '@/modules/banking/icons/TransferIcon';
import { getAccountDescription, getAccountDisplayName } from '@/modules/banking/texts/accountTexts';
import { useOfferedAccounts } from '../transfer/useOfferedAccounts';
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
      <Box role="radiogroup">
        {pockets.map((pocket, index) => (
          <RightCheckmarkCell
            key={pocket.id}
            LeftmostColumn={<TransferIcon transferAccount={pocket} product={sheet.product} />}
            leftColumnPrimaryLabel={getAccountDisplayName(pocket)}
            leftColumnSecondaryLabel={getAccountDescription({ baseAccount: pocket })}
            borderBottom={index < pockets.length - 1}
            selected={pocket.id === chosen?.id}
            onChange={() => {
              choose(pocket);
              sheet.closeBottomSheet();
            }}
            product={sheet.product}
            analytics={['TransferSourceSelectorRow']}
            testID={`transfer-pocket-${pocket.id}`}
          />
        ))}
      </Box>
    </ActionSheetScrollLayout>
  );
}
