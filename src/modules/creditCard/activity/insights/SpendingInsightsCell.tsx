/*
 * Draws an item of the insights list, be it the total of a category or a single transaction, as a
 * row of one common cell. A helper first reduces both kinds to the same set of texts, so the
 * component looks at the type just for the icon and the test ID. What a press does is left to the
 * list.
 */
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CellHighlight } from 'vantu-ui/molecules/cells/Highlight';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { transactionCellDate } from '@/domain/transactions/transactionFormats';
import { CreditCardCategoryIcon, CreditCardTransactionIcon } from '../CreditCardTransactionIcon';
import { isTransactionPurchase } from '../transactionTexts';
import { formatReward } from './formatReward';
import type { SpendInsightsCellItem } from './useSpendingList';

interface SpendingInsightsCellProps {
  item: SpendInsightsCellItem;
  onPress: () => void;
  /**
   * The last row goes without the line that parts a row from the next.
   */
  isLast: boolean;
}

/** A category with what was spent in it, or one purchase. */
export function SpendingInsightsCell({ item, onPress, isLast }: SpendingInsightsCellProps) {
  const { primary, secondary, tertiary, amount, points } = getCellProps(item);
  const testID = `spending-insights-${item.type === 'CATEGORY' ? item.category : item.transaction.transaction_id}`;
  // The points are compared with undefined and not tested for truth, so a purchase that earned 0
  // points still shows its reward.
  return (
    <SmallCell
      LeftmostColumn={
        item.type === 'CATEGORY' ? (
          <CreditCardCategoryIcon category={item.category} />
        ) : (
          <CreditCardTransactionIcon transaction={item.transaction} testID={testID} />
        )
      }
      leftColumnPrimaryLabel={primary}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={secondary}
      leftColumnTertiaryLabel={tertiary}
      rightColumnPrimaryLabel={amount}
      RightColumnSecondary={
        points === undefined ? undefined : (
          <CellHighlight color="accentG" alignSelf="flex-end">
            {formatReward(points)}
          </CellHighlight>
        )
      }
      borderBottom={!isLast}
      onPress={onPress}
      testID={testID}
    />
  );
}

/**
 * What both kinds of item are reduced to. A category fills in `primary` and `amount` and leaves
 * the rest undefined.
 */
type CellContent = {
  primary: string;
  secondary?: string;
  tertiary?: string;
  amount: string;
  points?: number;
};

function getCellProps(item: SpendInsightsCellItem): CellContent {
  if (item.type === 'CATEGORY') {
    return { primary: item.category, amount: safeToCurrencyFormat({ value: item.totalSpent }) };
  }
  // Categories have returned above, so the type is narrowed to an item with a transaction from
  // here on.
  const { transaction } = item;
  // A missing date is passed on as it is, and the formatter isn't called for it. Points are given
  // for purchases alone: another kind of transaction shows none even if it has reward details, and
  // a purchase without details shows none either.
  const { client_display, transaction_date, amount, reward_details } = transaction;
  return {
    primary: client_display.title,
    secondary: client_display.description,
    tertiary: transaction_date && transactionCellDate(transaction_date),
    amount: safeToCurrencyFormat({ value: amount }),
    points: isTransactionPurchase(transaction) ? reward_details?.points : undefined,
  };
}
