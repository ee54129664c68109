/*
 * Turns a loan's schedule into a timeline of payments. The entries are first filtered by how
 * certain the future is, then mapped to timeline items, and what remains decides between the
 * timeline, a notice that the loan is being processed, and nothing at all.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterLoanWithSchedule } from '@/domain/payLater/endpoints';
import {
  getIsDownpaymentLoan,
  getIsLoanActive,
  getIsLoanPaused,
  getIsLoanPending,
} from '@/domain/payLater/payLaterRules';
import { toTimelineItem } from './loanActivity';
import './strings';

/** What was paid on a loan and what is still to come. */
export function LoanActivityTimeline({ loan }: { loan: PayLaterLoanWithSchedule }) {
  // Until the store has confirmed the purchase, only what was paid there is certain. While payments
  // are paused, nobody can say when the next one is due.
  const isUncertain =
    getIsLoanPaused(loan) || (getIsDownpaymentLoan(loan) && getIsLoanPending(loan));
  // A loan without a schedule counts as one with an empty schedule. Only UPCOMING_PAYMENT entries
  // are ever dropped, so payments made and refunds stay visible while a loan is paused.
  const items = (loan.schedule ?? [])
    .filter(({ status }) => !isUncertain || status !== 'UPCOMING_PAYMENT')
    .map(toTimelineItem);
  // Emptiness is judged after the filter. A pending downpayment loan whose schedule holds two
  // UPCOMING_PAYMENT entries and nothing else ends up with 0 items, and then getIsLoanActive
  // chooses between the processing cell and an empty place.
  if (items.length === 0) return getIsLoanActive(loan) ? <LoanProcessingCell /> : null;
  return (
    <Box>
      <SectionTitle size="small" title={templateTs1('loanActivityHeader')} testID="loan-activity" />
      <Card variant="flat" testID="loan-activity-card">
        <Timeline
          items={items}
          completeColor="productLoansPrimary"
          timelineHeight="m"
          testID="loan-activity-timeline"
        />
      </Card>
    </Box>
  );
}

/**
 * Stands in for the whole section, so it comes without the section's title.
 */
const LoanProcessingCell = () => (
  <Card variant="flat" testID="loan-activity-loan-processing">
    <SmallCell
      LeftmostColumn={
        <CircleWell color="productLoansPrimary">
          <VANTUIcon name="GoalsShopping" color="productLoansDark" />
        </CircleWell>
      }
      leftColumnPrimaryLabel={templateTs1('loanActivityProcessingCellHeader')}
      leftColumnSecondaryLabel={templateTs1('loanActivityProcessingCellSubheader')}
      multilinePrimaryLabel
      multilineSecondaryLabel
      chevron={false}
    />
  </Card>
);
