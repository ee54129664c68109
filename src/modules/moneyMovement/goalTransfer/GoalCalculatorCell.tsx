/*
 * Shows the day on which a savings goal would be reached with the given amount, start date and
 * frequency. `goalReachDateCalculator` does the calculation; the component turns its result into a
 * labelled row and draws nothing when there is no date.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { DetailsCell } from 'vantu-ui/molecules/cells/DetailsCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferFrequency } from '@/domain/banking/endpoints';
import { goalReachDateCalculator } from '@/domain/banking/goals/goalReachDate';
import { toTransactionDetailsDateNoTime } from '@/domain/transactions/transactionFormats';
import './strings';

interface GoalCalculatorCellProps {
  /** What the goal still lacks, in dollars. */
  goal: number;
  /**
   * What one transfer adds, in dollars like `goal`.
   */
  amount: number;
  startDate: Date;
  frequency: TransferFrequency;
  testID: string;
}

/** On which day the goal is reached, where that can be told. */
export function GoalCalculatorCell(props: GoalCalculatorCellProps) {
  const { goal, amount, startDate, frequency, testID } = props;
  // Has to give either nothing or a valid date, as `toISOString` below throws a RangeError on an
  // invalid one.
  const reachDate = goalReachDateCalculator(goal, amount, startDate, frequency);
  if (!reachDate) return null;
  return (
    <Box borderTopWidth={1} borderColor="borderPrimary" testID={testID}>
      <DetailsCell
        leftColumnPrimaryLabel={{ text: templateTs1('goalDateTracking'), color: 'contentTertiary' }}
        leftColumnSecondaryLabel={toTransactionDetailsDateNoTime(reachDate.toISOString())}
        chevron={false}
      />
    </Box>
  );
}
