import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { RoundSkeleton } from 'vantu-ui/molecules/CircleWell';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { LoansCardSkeleton } from './LoansCardSkeleton';
import './strings';

/** A tab of the loans screen, whose content rests on the customer's loans. */
export function LoansPage({ children }: { children: ReactNode }) {
  const userId = useAppSelector(selectUserId);
  // What is due may have changed since home read them.
  const loans = useGetLoanPocketsQuery(
    { userId },
    { skip: !userId, refetchOnMountOrArgChange: true },
  );
  return (
    <LoadedContent
      query={loans}
      failedTitle={templateTs1('loansLoadFailed')}
      outdatedText={templateTs1('loansOutdated')}
      skeleton={<LoansPageSkeleton />}
      testID="loans"
    >
      {() => children}
    </LoadedContent>
  );
}

const ROWS = ['first', 'second', 'third'];

/** Stands for a tab while the loans load. */
export const LoansPageSkeleton = () => (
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
