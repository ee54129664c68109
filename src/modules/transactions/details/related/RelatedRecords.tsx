import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { CellTemplate } from '@/components/transactions/CellTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionVariant } from '@/domain/transactions/getTransactionVariant';
import { mapTrnCodeToLifetimeRewardCategory } from '@/domain/transactions/rewardCodes';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import {
  isFeeType,
  isOverdraftType,
  isVantuToVantuReversal,
} from '@/domain/transactions/transactionKinds';
import { CryptoLinkedTransactionCell } from './CryptoLinkedTransactionCell';
import { InvestRelatedTransaction } from './InvestRelatedTransaction';
import { ParentTransaction } from './RelatedCard';
import '../strings';

/** Whatever else belongs with the transaction, in one card: an order, or another transaction. */
export function RelatedRecords({ transaction }: { transaction: BankingTransactionDetails }) {
  const { originating_transaction: parent, invest_transaction, crypto_order } = transaction;
  if (invest_transaction) {
    return (
      <InvestRelatedTransaction
        transaction={invest_transaction}
        shouldAddPlusSign={!transaction.is_debit}
        isTransactionPending={getTransactionVariant(transaction) === 'pending'}
      />
    );
  }
  const explanation = explainReward(transaction.trn_code);
  if (parent && explanation) {
    return <RewardedPurchase purchase={parent} explanation={explanation} />;
  }
  if (crypto_order) return <CryptoLinkedTransactionCell originalTransaction={crypto_order} />;
  const related =
    transaction.linked_transaction ?? (comesOfParent(transaction) ? parent : undefined);
  return related ? <ParentTransaction originalTransaction={related} /> : null;
}

/** Whether it can't be understood without the transaction that brought it about. */
const comesOfParent = (transaction: BankingTransactionDetails) =>
  transaction.source_type === 'DEBIT_OCT_OUT_FEE' ||
  isVantuToVantuReversal(transaction) ||
  isFeeType(transaction.trn_code) ||
  isOverdraftType(transaction.trn_code);

/** What a purchase has to do with the cash back or the round-up that came of it. */
function explainReward(code: string): string | undefined {
  const category = mapTrnCodeToLifetimeRewardCategory(code);
  if (category === 'roundups') return templateTs1('transactionDetailsRoundUpOf');
  return category === 'cashback' ? templateTs1('transactionDetailsCashBackOf') : undefined;
}

type RewardedPurchaseProps = { purchase: TransactionListTransaction; explanation: string };

const RewardedPurchase = ({ purchase, explanation }: RewardedPurchaseProps) => (
  <>
    <Card marginBottom="tiny">
      <CellTemplate item={purchase} testID="linked-desc-transaction" />
    </Card>
    <Text variant="title-xs-regular" color="contentSecondary" margin="s" marginTop="tiny">
      {explanation}
    </Text>
    <Spacer vertical="l" />
  </>
);
