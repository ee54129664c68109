/*
 * Draws the card for the transaction another one stems from, such as the advance behind a fee, and
 * opens that transaction's details on a tap. The parent loads the data and passes either the
 * transaction or the skeleton flag; the wording and the debit sign come from describeAdvance, as
 * in the list. The section title stands above both the loaded cell and the placeholder.
 */
import { useNavigation } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { SkeletonCell } from '@/components/transactions/SkeletonCell';
import { TransactionCell } from '@/components/transactions/TransactionCell';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CashAdvanceTransaction } from '@/domain/cashAdvance/endpoints';
import { describeAdvance } from '../describeAdvance';
import type { CashAdvanceNavigation } from '../routes';
import '@/domain/transactions/strings';

interface CashAdvanceRelatedTransactionProps {
  accountId: string;
  transaction?: CashAdvanceTransaction;
  skeleton: boolean;
}

const TEST_ID = 'cash-advance-related';

/** What a fee was taken for. It opens in place of the fee, so that back leads to the list. */
export function CashAdvanceRelatedTransaction(props: CashAdvanceRelatedTransactionProps) {
  const { accountId, transaction, skeleton } = props;
  const { replace } = useNavigation<CashAdvanceNavigation>();
  // With neither a transaction nor a load under way, the whole section goes, title included. That
  // covers transactions without an origin as well as a related one that couldn't be loaded. If
  // both props are set, the transaction wins over the skeleton.
  if (!transaction && !skeleton) return null;
  const look = transaction && describeAdvance(transaction);
  // Stays undefined until the transaction is there, so the card has no press handler while it
  // shows the skeleton. The account ID comes from the parent, as the related transaction is looked
  // up under the same account.
  const open =
    transaction &&
    (() =>
      replace('CashAdvanceTransactionDetailsScreen', {
        accountId,
        transactionId: transaction.trn_id,
        sequenceNumber: transaction.sequence_number,
      }));
  return (
    <Box testID={TEST_ID}>
      <SectionTitle
        size="tiny"
        title={templateTs1('transactionDetailsRelatedTransaction')}
        testID={TEST_ID}
      />
      <Card
        animation="background"
        animationColor="gray700"
        onPress={open}
        analytics={['CashAdvanceRelatedTransaction']}
        testID={`${TEST_ID}-card`}
      >
        {transaction && look ? (
          <TransactionCell
            amount={transaction.amount}
            date={transaction.date}
            description={look.title}
            location={look.description}
            isDebit={look.isDebit}
            trnCode={transaction.trn_code}
            category="Transfer"
            variant="posted"
            showBottomBorder={false}
            chevron
            testID={`${TEST_ID}-cell`}
          />
        ) : (
          <SkeletonCell testID={`${TEST_ID}-skeleton`} />
        )}
      </Card>
    </Box>
  );
}
