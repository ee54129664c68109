/*
 * Puts together the details of a single cash advance transaction: a header with name and amount, a
 * list of rows, and the transaction it stems from. useAdvanceTransaction loads both transactions
 * from the route params, and the parts below only draw what they are given. An undefined
 * transaction means loading to the header and the list, which then show skeletons.
 */
import type { RouteProp } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { TransactionIcon } from '@/components/transactions/TransactionIcon';
import type { CashAdvanceTransaction } from '@/domain/cashAdvance/endpoints';
import { toTransactionAmount } from '@/domain/transactions/transactionFormats';
import { describeAdvance } from '../describeAdvance';
import type { CashAdvanceRoutes } from '../routes';
import { CashAdvanceRelatedTransaction } from './CashAdvanceRelatedTransaction';
import { getCashAdvanceTransactionDetailsList } from './getCashAdvanceTransactionDetailsList';
import { useAdvanceTransaction } from './useAdvanceTransaction';

interface Props {
  route: RouteProp<CashAdvanceRoutes, 'CashAdvanceTransactionDetailsScreen'>;
}

type PartProps = {
  /** Missing while it loads. */
  transaction: CashAdvanceTransaction | undefined;
};

/** One advance, fee or repayment. */
export function CashAdvanceTransactionDetailsScreen({ route: { params } }: Props) {
  // There is no failed look here: when the main transaction can't be loaded, the hook shows the
  // error modal and goes back if it can.
  const { transaction, related, isRelatedLoading } = useAdvanceTransaction(params);
  return (
    <ScrollLayout testID="cash-advance-details-screen">
      <CashAdvanceTransactionDetailsHeader transaction={transaction} />
      <CashAdvanceTransactionDetailsList transaction={transaction} />
      <CashAdvanceRelatedTransaction
        accountId={params.accountId}
        transaction={related}
        skeleton={isRelatedLoading}
      />
    </ScrollLayout>
  );
}

/**
 * The fallbacks only keep the amount and icon supplied with valid values while the skeleton shows:
 * no transaction counts as a debit of 0. The heading role is likewise set only once there is a
 * title to read out.
 */
function CashAdvanceTransactionDetailsHeader({ transaction }: PartProps) {
  const look = transaction && describeAdvance(transaction);
  const isDebit = look?.isDebit ?? true;
  return (
    <Card>
      <Header
        skeleton={!transaction}
        skeletonLabels={['eyebrow', 'title']}
        eyebrow={look?.title}
        eyebrowAccessibilityRole={transaction && 'header'}
        title={toTransactionAmount(transaction?.amount ?? 0, isDebit, false)}
        rightNode={
          <TransactionIcon
            category="Transfer"
            variant="posted"
            isDebit={isDebit}
            trnCode={transaction?.trn_code}
            skeleton={!transaction}
            testID="cash-advance-details"
          />
        }
        testID="cash-advance-details-header"
      />
    </Card>
  );
}

function CashAdvanceTransactionDetailsList({ transaction }: PartProps) {
  if (!transaction)
    return <TransactionDetailsListSkeleton marginVertical="none" marginBottom="l" />;
  const rows = getCashAdvanceTransactionDetailsList(transaction);
  // A transaction of an unknown kind has no rows, and without this check it would leave an empty
  // card under the header.
  if (rows.length === 0) return null;
  // The test IDs can serve as keys because each row of a transaction has its own name. The last
  // row gets no border: of four rows, those at index 0 to 2 have one and index 3 doesn't.
  return (
    <Card testID="cash-advance-details-list">
      {rows.map((row, index) => (
        <DetailsRow key={row.testID} {...row} borderBottom={index < rows.length - 1} />
      ))}
    </Card>
  );
}
