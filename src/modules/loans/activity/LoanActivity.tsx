import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { isPaidInFull } from '@/domain/loans/loanRules';
import { TimelineSkeleton } from './TimelineSkeleton';
import { useLoanActivity } from './useLoanActivity';
import './strings';

/** What was paid on a loan, and what is to come. */
export function LoanActivity({ loan }: { loan: LoanPocket }) {
  const { items, isLoading, hasFailed, refetch } = useLoanActivity(loan);
  if (hasFailed) {
    return (
      <LoadFailedCard
        title={templateTs1('loanActivityLoadFailed')}
        onRetry={refetch}
        testID="loan-activity-failed"
      />
    );
  }
  return (
    <>
      <SectionTitle
        size="small"
        title={templateTs1(isPaidInFull(loan) ? 'paymentHistoryTitleCaps' : 'posLoanActivity')}
        testID="loan-activity"
      />
      <Card variant="flat" testID="loan-activity-card">
        {isLoading ? (
          <TimelineSkeleton testID="loan-activity-timeline-skeleton" />
        ) : items.length > 0 ? (
          <Timeline items={items} timelineHeight="m" testID="loan-activity-timeline" />
        ) : (
          <NoActivity />
        )}
      </Card>
    </>
  );
}

const NoActivity = () => (
  <SmallCell
    LeftmostColumn={
      <CircleWell color="backgroundQuaternary" testID="loan-activity-no-activity-icon-well">
        <VANTUIcon
          name="GenericHourglass"
          size="m"
          product="Loans"
          testID="loan-activity-no-activity-icon"
        />
      </CircleWell>
    }
    leftColumnPrimaryLabel={templateTs1('posLoanNoActivityL1')}
    leftColumnSecondaryLabel={templateTs1('posLoanNoActivityL2')}
    chevron={false}
    testID="loan-activity-no-activity"
  />
);
