import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { LoansCardSkeleton } from './LoansCardSkeleton';
import { useLoans } from './useLoans';

/** A tab of the loans screen, whose content rests on the customer's loans. */
export function LoansPage({ children }: { children: ReactNode }) {
  const { isKnown, hasFailed, refetch } = useLoans();
  return (
    <Box paddingHorizontal="gutter">
      {hasFailed && isKnown ? (
        <Text
          variant="body-s-regular"
          color="contentSecondary"
          textAlign="center"
          marginBottom="m"
          accessibilityLiveRegion="polite"
          testID="loans-outdated"
        >
          {templateTs1('loansOutdated')}
        </Text>
      ) : null}
      {hasFailed && !isKnown ? (
        <LoadFailedCard
          title={templateTs1('loansLoadFailed')}
          onRetry={refetch}
          testID="loans-load-failed"
        />
      ) : null}
      {isKnown ? children : null}
      {isKnown || hasFailed ? null : <LoansPageSkeleton />}
    </Box>
  );
}

const ROWS = ['first', 'second', 'third'];

/** Stands for a tab while the loans load. */
const LoansPageSkeleton = () => (
  <Box testID="loans-page-skeleton">
    <LoansCardSkeleton />
    <Card variant="flat">
      {ROWS.map((row) => (
        <SmallCell
          key={row}
          skeleton
          LeftmostColumn={<RoundSkeleton size="default" testID={`loans-${row}-skeleton-ring`} />}
          testID={`loans-${row}-skeleton`}
        />
      ))}
    </Card>
  </Box>
);
