import { Box } from 'vantu-ui/atoms/Box';
import { Skeleton } from 'vantu-ui/atoms/Skeleton';
import { VANTUIcon } from 'vantu-ui/atoms/VANTUIcon';
import { CircleWell, RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { Timeline } from 'vantu-ui/molecules/timeline/Timeline';
import type { TimelineItem } from 'vantu-ui/molecules/timeline/TimelineRow';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { isPaidInFull } from '@/domain/loans/loanRules';
import { useLoanActivity } from './useLoanActivity';
import './strings';

/** What was paid on a loan, and what is to come. */
export const LoanActivity = ({ loan }: { loan: LoanPocket }) => (
  <Loaded
    query={useLoanActivity(loan)}
    skeleton={<Activity loan={loan} />}
    failedTitle={templateTs1('loanActivityLoadFailed')}
    failedTestID="loan-activity-failed"
  >
    {(items) => <Activity loan={loan} items={items} />}
  </Loaded>
);

const Activity = ({ loan, items }: { loan: LoanPocket; items?: TimelineItem[] }) => (
  <>
    <SectionTitle
      size="small"
      title={templateTs1(isPaidInFull(loan) ? 'paymentHistoryTitleCaps' : 'posLoanActivity')}
      testID="loan-activity"
    />
    <Card variant="flat" testID="loan-activity-card">
      {items === undefined ? (
        <TimelineSkeleton testID="loan-activity-timeline-skeleton" />
      ) : items.length > 0 ? (
        <Timeline
          items={items}
          completeColor="productLoansPrimary"
          timelineHeight="m"
          testID="loan-activity-timeline"
        />
      ) : (
        <NoActivity />
      )}
    </Card>
  </>
);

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

const ROWS = ['first', 'second', 'third', 'fourth', 'last'];

/** Stands for a timeline of which not even the length is known. */
const TimelineSkeleton = ({ testID }: { testID: string }) => (
  <Box padding="m" gap="m" testID={testID}>
    {ROWS.map((row) => (
      <Box key={row} flexDirection="row" gap="s">
        <RoundSkeleton size="l" testID={`${testID}-${row}`} />
        <Box flex={1} gap="xs">
          <Skeleton width="25%" height={16} borderRadius={4} />
          <Skeleton width="30%" height={12} borderRadius={4} />
        </Box>
      </Box>
    ))}
  </Box>
);
