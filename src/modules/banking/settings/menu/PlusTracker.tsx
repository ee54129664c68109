/*
 * Shows a month's paycheck progress as a ring with two lines of text. The amounts give the ring's
 * share and the second line, while the evaluation month and first grant date go through the rules
 * in plusCardRules to word the first line. It keeps no state; everything comes from props.
 */
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { CircularProgress } from 'vantu-ui/molecules/progress/CircularProgress';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isPlusRenewal, nameOfMonth } from './plusCardRules';
import '../strings';

interface PlusTrackerProps {
  /**
   * BankingSettingVantuCashPlusCard passes none, so there the cell has no press handler.
   */
  onPress?: () => void;
  /** MM-yyyy */
  evaluationMonth?: string;
  /** Dollars, as is the goal. */
  montlyProgress: number;
  monthlyGoal: number;
  firstGrantedDate?: Date;
  testID?: string;
}

/** The ring of a new month is never quite empty. */
const LEAST_PROGRESS = 0.0001;
/** Of the cells above and below. */
const ICON_WIDTH = 36;

/** How near the customer is to having the tier for another month. */
export function PlusTracker(props: PlusTrackerProps) {
  const {
    evaluationMonth,
    montlyProgress,
    monthlyGoal,
    firstGrantedDate,
    onPress,
    testID = 'PlusTracker',
  } = props;
  // 150 of 500 gives 0.3. A goal of 0 would divide by zero, so it counts as reached, which agrees
  // with the "complete" text below, since an amount of 0 is then no less than the goal.
  const progress = monthlyGoal > 0 ? montlyProgress / monthlyGoal : 1;
  const month = nameOfMonth(evaluationMonth);
  // With nothing earned the share is 0, which is falsy, so the ring gets LEAST_PROGRESS instead.
  return (
    <SmallCell
      LeftmostColumn={<CircularProgress progress={progress || LEAST_PROGRESS} aria-hidden />}
      leftmostColumnLayoutProps={{ width: ICON_WIDTH, alignItems: 'center' }}
      leftColumnPrimaryLabel={templateTs1(
        isPlusRenewal(evaluationMonth, firstGrantedDate)
          ? 'plusTrackerProgressRenewal'
          : 'plusTrackerProgress',
        { month },
      )}
      multilinePrimaryLabel
      leftColumnSecondaryLabel={
        montlyProgress >= monthlyGoal
          ? templateTs1('complete')
          : templateTs1('plusTrackerProgressAmount', {
              amount: toCurrencyFormat(montlyProgress, false),
              total: toCurrencyFormat(monthlyGoal, false),
            })
      }
      multilineSecondaryLabel
      chevron={false}
      onPress={onPress}
      analytics={['PlusTracker']}
      testID={testID}
    />
  );
}
