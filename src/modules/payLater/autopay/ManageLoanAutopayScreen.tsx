import { useHeaderHeight } from '@react-navigation/elements';
import type { RouteProp } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PayLaterRoutes } from '../routes';
import { LoanAutopay } from './LoanAutopay';
import { useLoanKey, useLoanWithAutopay } from './useLoanAutopay';
import './strings';

const TEST_ID = 'manage-loan-autopay';
const PLACEHOLDERS = ['amount', 'date', 'frequency', 'payer'];

interface ManageLoanAutopayScreenProps {
  route: RouteProp<PayLaterRoutes, 'ManageLoanAutopay'>;
}

/** Has a loan paid by itself. */
export function ManageLoanAutopayScreen({ route: { params } }: ManageLoanAutopayScreenProps) {
  const headerHeight = useHeaderHeight();
  const key = useLoanKey(params.loanId);
  const { loan, hasFailed, refetch } = useLoanWithAutopay(key);
  if (loan) return <LoanAutopay loan={loan} loanKey={key} chosen={params.fundingSource} />;
  return (
    <ScrollLayout headerHeight={headerHeight} testID={TEST_ID}>
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('manageLoanAutopayLoadFailed')}
          onRetry={refetch}
          testID={`${TEST_ID}-failed`}
        />
      ) : (
        <Card marginTop="m" testID={`${TEST_ID}-loading`}>
          {PLACEHOLDERS.map((name) => (
            <SmallCell key={name} skeleton />
          ))}
        </Card>
      )}
    </ScrollLayout>
  );
}
