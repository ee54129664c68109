import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { getLastFourText } from '@/domain/transfers/texts/accountTexts';
import { RowAction } from './RowAction';
import { renderDebitCardIconV4 } from './renderDebitCardIconV4';
import '../strings';

interface SavedCardRowProps {
  card: TransferAccount;
  borderBottom: boolean;
  onPress: () => void;
}

export const SavedCardRow = ({ card, borderBottom, onPress }: SavedCardRowProps) => (
  <SmallCell
    LeftmostColumn={renderDebitCardIconV4(card)}
    leftColumnPrimaryLabel={card.displayName || card.name}
    leftColumnSecondaryLabel={getLastFourText(card)}
    RightmostColumn={<RowAction label={templateTs1('linkedAccountsUnlinkButton')} />}
    chevron={false}
    borderBottom={borderBottom}
    onPress={onPress}
    testID={`linked-card-${card.id}`}
  />
);
