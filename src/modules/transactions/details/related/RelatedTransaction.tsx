import type { CryptoOrder } from '@/domain/crypto/CryptoOrder';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';
import { ParentTransaction } from '../ParentTransaction';
import { CryptoLinkedTransactionCell } from './CryptoLinkedTransactionCell';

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
export function RelatedTransaction(props: RelatedTransactionProps) {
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
