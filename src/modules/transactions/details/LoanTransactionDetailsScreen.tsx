import { type StaticScreenProps, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingTransactionsTrnIdSeqNbrQuery } from '@/domain/banking/bankingApi';
import { isLoanPaymentTransactionType } from '@/domain/transactions/transactionKinds';
import type { LoanDetailRoutes } from '@/modules/loans/routes';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';
import { TransactionDetailsLayout } from './TransactionDetailsLayout';
import { TransactionDetailsList } from './TransactionDetailsList';
import './strings';

type Props = StaticScreenProps<LoanDetailRoutes['LoanTransactionDetails']>;

/** One payment, refund or failed try of a loan. */
export function LoanTransactionDetailsScreen({ route }: Props) {
  const navigation = useNavigation<NativeStackNavigationProp<LoanDetailRoutes>>();
  const { trnId: transactionId, sequenceNumber, type, relatedTrn } = route.params;
  const userId = useAppSelector(selectUserId);
  const query = useGetBankingTransactionsTrnIdSeqNbrQuery({
    transactionId,
    sequenceNumber,
    userId,
    type,
  });
  return (
    <TransactionDetailsLayout query={query}>
      {(transaction) => (
        <>
          <TransactionDetailsHeader transaction={transaction} />
          <TransactionDetailsList
            pocketTransaction={transaction}
            hostScreen="LoanTransactionDetails"
          />
          {relatedTrn ? (
            <Card marginTop="m">
              <SmallCell
                leftColumnPrimaryLabel={templateTs1('loanTransactionRelated')}
                onPress={() => navigation.push('LoanTransactionDetails', relatedTrn)}
                testID="loan-transaction-related"
              />
            </Card>
          ) : null}
          {isLoanPaymentTransactionType(transaction.loan_transaction_type) ? (
            <AboutPayments />
          ) : null}
        </>
      )}
    </TransactionDetailsLayout>
  );
}

/** Why what is owed falls by less than what was paid. */
function AboutPayments() {
  const { navigate } = useNavigation();
  return (
    <Card marginTop="m">
      <SmallCell
        leftColumnPrimaryLabel={templateTs1('loanTransactionAboutPayments')}
        onPress={() => navigate('LoanDetail', { screen: 'LoanPrincipalAndInterestPage' })}
        testID="loan-transaction-about-payments"
      />
    </Card>
  );
}
