import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  getAccountDescription,
  getAccountDisplayName,
} from '@/domain/transfers/texts/accountTexts';

export interface PocketRowsProps {
  pockets: TransferAccount[];
  chosen?: TransferAccount;
  onChoose: (pocket: TransferAccount) => void;
  disabled?: boolean;
  product?: ProductName;
  /** Told with the pocket's id as `selectedAccount`. */
  analyticsName: string;
  /** Each row's id follows it. */
  rowTestID?: string;
}

/** The customer's own pockets with what they hold, to pick one from. */
export function PocketRows(props: PocketRowsProps) {
  const {
    pockets,
    chosen,
    onChoose,
    disabled,
    product = 'Cash',
    analyticsName,
    rowTestID = 'transfer-pocket',
  } = props;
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
          disabled={disabled}
          onChange={() => onChoose(pocket)}
          product={product}
          analytics={[analyticsName, { selectedAccount: pocket.id }]}
          testID={`${rowTestID}-${pocket.id}`}
        />
      ))}
    </Box>
  );
}
