import type { AnalyticsPair } from 'vantu-ui/analytics/AnalyticsContext';
import Checkmark from 'vantu-ui/atoms/Checkmark';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { toCurrencyFormat } from '@/core/format/currency';

type LoanPaymentCellProps = {
  description: string;
  /** When it has to be paid. */
  detail?: string;
  /** Dollars. */
  amount?: number;
  isSelected: boolean;
  /** The customer says how much. */
  isCustomAmountEntry: boolean;
  borderBottom: boolean;
  onPress: () => void;
  analytics: AnalyticsPair;
  testID: string;
};

/** One amount that can be paid. */
export function LoanPaymentCell(props: LoanPaymentCellProps) {
  const {
    description,
    detail,
    amount,
    isSelected,
    isCustomAmountEntry,
    onPress,
    testID,
    borderBottom,
    analytics,
  } = props;
  const shown = isCustomAmountEntry || amount === undefined ? undefined : toCurrencyFormat(amount);
  return (
    <SmallCell
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected }}
      aria-checked={isSelected}
      accessibilityLabel={[description, shown, detail].filter(Boolean).join(', ')}
      leftColumnPrimaryLabel={description}
      leftColumnSecondaryLabel={detail}
      rightColumnPrimaryLabel={shown}
      RightmostColumn={
        <Checkmark
          variant="radio"
          isPartOfControl
          selected={isSelected}
          onChange={onPress}
          product="Loans"
          analytics={['LoanPaymentCellStatusIcon']}
          testID={`${testID}-mark`}
        />
      }
      chevron={false}
      borderBottom={borderBottom}
      hapticFeedback
      onPress={onPress}
      analytics={analytics}
      testID={`${testID}-cell`}
    />
  );
}
