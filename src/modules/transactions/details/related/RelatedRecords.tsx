import type { ReactNode } from 'react';
import { Spacer } from 'vantu-ui/atoms/Spacer';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { CellTemplate } from '@/components/transactions/CellTemplate';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { CryptoOrder } from '@/domain/crypto/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionVariant } from '@/domain/transactions/getTransactionVariant';
import { mapTrnCodeToLifetimeRewardCategory } from '@/domain/transactions/rewardCodes';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import {
  isFeeType,
  isOverdraftType,
  isVantuToVantuReversal,
} from '@/domain/transactions/transactionKinds';
import { LIFETIME_REWARD_TRN_CODES } from '@/domain/transactions/trnCodes';
import { CryptoLinkedTransactionCell } from './CryptoLinkedTransactionCell';
import { InvestRelatedTransaction } from './InvestRelatedTransaction';
import { ParentTransaction } from './RelatedCard';
import '../strings';

/** Whatever else belongs with the transaction: an order, or another transaction. */
export function RelatedRecords({ transaction }: { transaction: BankingTransactionDetails }) {
  const { trn_code, originating_transaction: parent, invest_transaction: order } = transaction;
  if (order) {
    return (
      <InvestRelatedTransaction
        transaction={order}
        shouldAddPlusSign={!transaction.is_debit}
        isTransactionPending={getTransactionVariant(transaction) === 'pending'}
      />
    );
  }
  const explanation = explainReward(trn_code);
  if (parent && explanation) {
    return (
      <LinkedDescTransaction
        transaction={parent}
        description={
          <Text variant="title-xs-regular" color="contentSecondary" margin="s" marginTop="tiny">
            {explanation}
          </Text>
        }
      />
    );
  }
  return (
    <RelatedTransaction
      isVantuToVantuReversalTrn={isVantuToVantuReversal(transaction)}
      shouldRenderDebitOctLinkedTransaction={transaction.source_type === 'DEBIT_OCT_OUT_FEE'}
      shouldRenderFeeParentTransaction={isFeeType(trn_code)}
      shouldRenderOdpParentTransaction={isOverdraftType(trn_code)}
      parentTransaction={parent}
      linkedTransaction={transaction.linked_transaction}
      cryptoTransaction={transaction.crypto_order}
    />
  );
}

/** What a purchase has to do with the cash back or the round-up that came of it. */
function explainReward(code?: string): string | undefined {
  if (code === LIFETIME_REWARD_TRN_CODES.KARD_CLAWBACK) {
    return templateTs1('transactionDetailsCashBackReturned');
  }
  const category = mapTrnCodeToLifetimeRewardCategory(code);
  if (category === 'roundups') return templateTs1('transactionDetailsRoundUpOf');
  return category === 'cashback' ? templateTs1('transactionDetailsCashBackOf') : undefined;
}

interface RelatedTransactionProps {
  isVantuToVantuReversalTrn: boolean;
  shouldRenderDebitOctLinkedTransaction: boolean;
  shouldRenderFeeParentTransaction: boolean;
  shouldRenderOdpParentTransaction: boolean;
  parentTransaction?: TransactionListTransaction;
  linkedTransaction?: TransactionListTransaction;
  cryptoTransaction?: CryptoOrder;
}

/** One card at most. */
function RelatedTransaction(props: RelatedTransactionProps) {
  if (props.cryptoTransaction) {
    return <CryptoLinkedTransactionCell originalTransaction={props.cryptoTransaction} />;
  }
  const showsParent =
    props.shouldRenderDebitOctLinkedTransaction ||
    props.isVantuToVantuReversalTrn ||
    props.shouldRenderFeeParentTransaction ||
    props.shouldRenderOdpParentTransaction;
  const related = props.linkedTransaction ?? (showsParent ? props.parentTransaction : undefined);
  return related ? <ParentTransaction originalTransaction={related} /> : null;
}

type LinkedDescTransactionProps = {
  transaction: TransactionListTransaction;
  description: ReactNode;
};

/** Another transaction, with a word on what it has to do with this one. */
const LinkedDescTransaction = ({ transaction, description }: LinkedDescTransactionProps) => (
  <>
    <Card marginBottom="tiny">
      <CellTemplate item={transaction} testID="linked-desc-transaction" />
    </Card>
    {description}
    <Spacer vertical="l" />
  </>
);
