import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { latest } from '@/core/api/reading';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetLoanPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import type { LoanPocket } from '@/domain/loans/endpoints';
import { LoansPageSkeleton } from './LoansPage';
import { useLoan } from './useLoan';
import './strings';

type LoadedLoanProps = {
  pocketId: string;
  testID: string;
  children: (loan: LoanPocket) => ReactNode;
};

/** A screen about one loan, or what is said in its place as long as the loan isn't known. */
export function LoadedLoan({ pocketId, testID, children }: LoadedLoanProps) {
  const { navigate } = useNavigation();
  const { userId, loan, query } = useLoan(pocketId);
  // What is due may have changed since the list was read.
  useGetLoanPocketsQuery({ userId }, { skip: !userId, refetchOnMountOrArgChange: true });
  if (loan) return children(loan);
  return (
    <ScrollLayout testID={`${testID}-loading`}>
      <Loaded
        query={latest(query)}
        skeleton={<LoansPageSkeleton />}
        failedTitle={templateTs1('loansLoadFailed')}
        failedTestID={`${testID}-failed`}
      >
        {() => (
          <ListMessage
            title={templateTs1('loanMissingTitle')}
            text={templateTs1('loanMissingText')}
            buttonText={templateTs1('loanMissingButton')}
            onPress={() =>
              navigate(
                'Landing',
                { screen: 'HomeTab', params: { screen: 'Loan', initial: false } },
                { pop: true },
              )
            }
            analytics={['LoanMissingSeeLoans']}
            testID={`${testID}-missing`}
          />
        )}
      </Loaded>
    </ScrollLayout>
  );
}
