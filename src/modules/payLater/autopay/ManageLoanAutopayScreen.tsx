import type { RouteProp } from '@react-navigation/native';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { LoadedLoan } from '../details/LoadedLoan';
import { useGetLoanById } from '../details/useGetLoanById';
import type { PayLaterRoutes } from '../routes';
import { LoanAutopay } from './LoanAutopay';

interface ManageLoanAutopayScreenProps {
  route: RouteProp<PayLaterRoutes, 'ManageLoanAutopay'>;
}

/** Has a loan paid by itself. */
export function ManageLoanAutopayScreen({ route: { params } }: ManageLoanAutopayScreenProps) {
  const query = useGetLoanById(params.loanId);
  const { currentData: loan } = query;
  if (loan) return <LoanAutopay loan={loan} chosen={params.fundingSource} />;
  return (
    <ScrollLayout testID="manage-loan-autopay-loading">
      <LoadedLoan query={query}>{() => null}</LoadedLoan>
    </ScrollLayout>
  );
}
