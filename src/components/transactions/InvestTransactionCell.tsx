/*
 * Lays out one invest order as a small cell from texts that are ready to show. A single failure
 * text, worked out from the canceled and rejected flags, decides whether the description is muted,
 * the amount struck and the reason placed under it. While it is a skeleton, an empty circle stands
 * in for the logo and the cell is told to draw itself as one.
 */
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { templateTs1 } from '@/core/strings/templateTs1';
import { InvestLogoWithFallback } from '../marketData/InvestLogoWithFallback';
import { StruckAmount } from './TransactionCell';
import '@/domain/invest/strings';

interface InvestTransactionCellProps {
  /**
   * Goes into the test ID and the analytics name, so it should tell the order apart from others in
   * the list.
   */
  id: string;
  description?: string;
  status?: string;
  date: string;
  amount: string;
  imageUrl?: string;
  canceled?: boolean;
  rejected?: boolean;
  italicized?: boolean;
  showBottomBorder?: boolean;
  /**
   * The id, the date and the amount are required by the type even for a skeleton.
   */
  skeleton?: boolean;
  /**
   * Not derived from onPress here: a caller that wants a chevron on a row that can be pressed has
   * to ask for it.
   */
  chevron?: boolean;
  onPress?: () => void;
}

/** One order to buy or sell shares; its texts come formatted. */
export function InvestTransactionCell(props: InvestTransactionCellProps) {
  const {
    id,
    description = '',
    amount,
    skeleton,
    imageUrl,
    status,
    date,
    italicized,
    chevron,
    showBottomBorder,
    onPress,
  } = props;
  const testID = `invest-transaction-history-cell-${id}`;
  // Takes the whole props because the two flags are not unpacked above. With no failure it is
  // undefined, and the muted colour, the struck amount and the second label all fall away.
  const failure = failureOf(props);
  return (
    <SmallCell
      LeftmostColumn={
        skeleton ? (
          <CircleWell skeleton />
        ) : (
          <InvestLogoWithFallback logoUrl={imageUrl} testID={testID} />
        )
      }
      leftColumnPrimaryLabel={
        failure ? { text: description, color: 'contentSecondary' } : description
      }
      leftColumnSecondaryLabel={status}
      leftColumnTertiaryLabel={date}
      rightColumnPrimaryLabel={amount}
      RightColumnPrimary={failure && <StruckAmount amount={amount} testID={testID} />}
      rightColumnSecondaryLabel={failure && { text: failure, color: 'accentE' }}
      italicized={italicized}
      skeleton={skeleton}
      chevron={chevron}
      borderBottom={showBottomBorder}
      onPress={onPress}
      analytics={['InvestTransactionHistoryListItem', { name: id }]}
      testID={testID}
    />
  );
}

/**
 * Canceled wins where both flags are set, so the cell gives just one reason.
 */
function failureOf({ canceled, rejected }: InvestTransactionCellProps): string | undefined {
  if (canceled) return templateTs1('investTransactionDetailCanceled');
  return rejected ? templateTs1('investTransactionDetailRejected') : undefined;
}
