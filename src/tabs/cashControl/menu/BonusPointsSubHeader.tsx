/*
 * Renders an item's bonus points as one bold line, choosing between two strings by whether the
 * text begins a line or follows other words.
 */
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashControlItemId } from '@/domain/cashControl/cashControlIds';

type BonusPointsSubHeaderProps = {
  testID: string;
  cashControlItemId: CashControlItemId;
  bonusPoints: number;
  /** Whether it begins a line. */
  isCapitalized?: boolean;
};

export function BonusPointsSubHeader(props: BonusPointsSubHeaderProps) {
  const { testID, cashControlItemId, bonusPoints, isCapitalized } = props;
  // The template is given a string, and String() adds no grouping: 1500 becomes "1500".
  const points = { bonusPoints: String(bonusPoints) };
  return (
    <Text
      variant="title-xs-bold"
      color="productPointsPrimary"
      testID={`${testID}-${cashControlItemId}-subheader-points`}
    >
      {isCapitalized
        ? templateTs1('cashControlV2BonusPointsCapitalizedSubheader', points)
        : templateTs1('cashControlV2BonusPointsSubheader', points)}
    </Text>
  );
}
