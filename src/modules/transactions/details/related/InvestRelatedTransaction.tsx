import { InvestTransactionCell } from '@/components/transactions/InvestTransactionCell';
import { toDateFormat } from '@/core/dates/formatDate';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestTransaction } from '@/domain/invest/endpoints';
import { toTransactionAmount } from '@/domain/transactions/transactionFormats';
import { RelatedCard } from './RelatedCard';
import '@/domain/invest/strings';

interface InvestRelatedTransactionProps {
  transaction: InvestTransaction;
  skeleton?: boolean;
  shouldAddPlusSign: boolean;
  isTransactionPending: boolean;
}

/** The order behind money that went into shares or came out of them. */
export function InvestRelatedTransaction(props: InvestRelatedTransactionProps) {
  const { transaction: order, isTransactionPending, skeleton, shouldAddPlusSign } = props;
  const open = useOpenRoute('Invest', {
    screen: 'InvestTransactionDetail',
    params: {
      orderId: order.id,
      trnId: order.trn_id,
      trnSequence: order.trn_sequence_number,
      holdId: order.hold_id,
      type: order.type,
    },
  });
  return (
    <RelatedCard onPress={open}>
      <InvestTransactionCell
        skeleton={skeleton}
        id={order.id}
        description={order.client_display?.title}
        imageUrl={order.logo?.composite}
        italicized={isTransactionPending}
        date={toDateFormat(order.transaction_date ?? '', 'st_month_sn_day')}
        status={
          isTransactionPending ? templateTs1('investPending') : order.client_display?.description
        }
        amount={toTransactionAmount(order.amount ?? 0, !shouldAddPlusSign)}
        chevron
      />
    </RelatedCard>
  );
}
