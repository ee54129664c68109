/*
 * Draws pockets as a radio group and hands the picked one back to the caller. The choice is kept
 * by the caller: chosen comes in, onChoose goes out, and no state is held here. Product and
 * loading state come from the sheet context, and the rows are disabled while a request runs.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { RightCheckmarkCell } from 'vantu-ui/molecules/cells/CheckmarkCell';
import { TransferIcon } from '@/components/accountIcons/TransferIcon';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import {
  getAccountDescription,
  getAccountDisplayName,
} from '@/domain/transfers/texts/accountTexts';
import { useTransferSheet } from './TransferSheetContext';

interface PocketRowsProps {
  pockets: TransferAccount[];
  /**
   * Matched by id, so another object for the same pocket still counts as chosen. Left out, no row
   * is marked.
   */
  chosen?: TransferAccount;
  onChoose: (pocket: TransferAccount) => void;
  analyticsName: string;
}

/** The customer's own pockets with what they hold, to pick one from. */
export function PocketRows({ pockets, chosen, onChoose, analyticsName }: PocketRowsProps) {
  const { product, isTransferRequestLoading } = useTransferSheet();
  // The last row gets no line below it: of three pockets, those at index 0 and 1 have one.
  return (
    <Box role="radiogroup">
      {pockets.map((pocket, index) => (
        <RightCheckmarkCell
          key={pocket.id}
          LeftmostColumn={<TransferIcon transferAccount={pocket} product={product} />}
          leftColumnPrimaryLabel={getAccountDisplayName(pocket)}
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
