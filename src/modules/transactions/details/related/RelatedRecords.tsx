import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { BankingTransactionDetails } from '@/domain/banking/endpoints/transactionDetails';
import { mapTrnCodeToLifetimeRewardCategory } from '@/domain/transactions/codes/rewardCodes';
import {
  isFeeType,
  isOverdraftType,
  isVantuToVantuReversal,
} from '@/domain/transactions/codes/trnCodePredicates';
import { getTransactionVariant } from '@/domain/transactions/rules/getTransactionVariant';
import { InvestRelatedTransaction } from './InvestRelatedTransaction';
import { LinkedDescTransaction } from './LinkedDescTransaction';
import { RelatedTransaction } from './RelatedTransaction';
import '../strings';

/** What a purchase has to do with the cash back or the round-up that came of it. */
function explainReward(code: string): string | undefined {
  const category = mapTrnCodeToLifetimeRewardCategory(code);
  if (category === 'roundups') return templateTs1('transactionDetailsRoundUpOf');
  return category === 'cashback' ? templateTs1('transactionDetailsCashBackOf') : undefined;
}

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
