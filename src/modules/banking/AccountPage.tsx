import type { ReactNode } from 'react';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { SkeletonCell } from '@/components/transactions/SkeletonCell';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { LoadedContent } from '@/core/layout/LoadedContent';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useBankingL1Queries } from '@/domain/home/productL1Queries';
import './strings';

/** A tab of the banking screen, whose content rests on the customer's pockets. */
export function AccountPage({ children }: { children: ReactNode }) {
  const userId = useAppSelector(selectUserId);
  const hasAccount = useAppSelector(selectIsBankingActiveUser);
  useBankingL1Queries();
  const pockets = useGetBankingPocketsQuery({ userId }, { skip: !hasAccount });
  return (
    <LoadedContent
      query={pockets}
      failedTitle={templateTs1('bankingLoadFailed')}
      outdatedText={templateTs1('bankingOutdated')}
      skeleton={<AccountPageSkeleton />}
      testID="banking"
    >
      {() => children}
    </LoadedContent>
  );
}

const ROWS = ['first', 'second', 'third', 'fourth'];

/** Stands for a tab while the balances load. */
const AccountPageSkeleton = () => (
  <Box testID="banking-skeleton">
    <Card>
      <Header skeleton skeletonLabels={['eyebrow', 'title']} />
      <Box height={164} />
    </Card>
    <SectionTitle title="" skeleton />
    <Card>
      {ROWS.map((row) => (
        <SkeletonCell key={row} />
      ))}
    </Card>
  </Box>
);
