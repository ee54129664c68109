import type { RouteProp } from '@react-navigation/native';
import { MerchantDetails } from '@/components/MerchantDetails';
import { getTransactionHeader } from '@/domain/transactions/transactionTexts';
import { RdcTransactionDetails } from '../checkDeposit/RdcTransactionDetails';
import { DisputeSection } from '../dispute/status/DisputeSection';
import type { TransactionsRoutes } from '../routes';
import { BankingTransactionHeader } from './BankingTransactionHeader';
import { BillPayTransactionDetails } from './BillPayTransactionDetails';
import { CancelTransactionButton } from './CancelTransactionButton';
import { HoldMessage } from './HoldMessage';
import { isTransactionCancelable } from './model/isTransactionCancelable';
import { RecipientReply } from './RecipientReply';
import { RelatedRecords } from './related/RelatedRecords';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';
import { TransactionDetailsLayout } from './TransactionDetailsLayout';
import { TransactionDetailsList } from './TransactionDetailsList';
import { useTransactionDetails } from './useTransactionDetails';

type Props = {
  route: RouteProp<TransactionsRoutes, 'TransactionDetails' | 'TransactionDetailsModal'>;
};

/** All that is known of one transaction, and what can be done about it. */
export function BaseTransactionDetailsScreen({ route }: Props) {
  const { transaction, rdc, hasFailed, refetch } = useTransactionDetails(route.params);
  if (!transaction) {
    return (
      <TransactionDetailsLayout hasFailed={hasFailed} onRetry={refetch}>
        <TransactionDetailsHeader transaction={undefined} />
        <TransactionDetailsList pocketTransaction={undefined} skeleton />
      </TransactionDetailsLayout>
    );
  }
  const { bill_pay_status, bill_pay_details: bill } = transaction;
  const isBill = Boolean(bill_pay_status ?? bill) && !transaction.mailed_check;
  return (
    <TransactionDetailsLayout onRetry={refetch}>
      <BankingTransactionHeader transaction={transaction} rdc={rdc} />
      <HoldMessage transaction={transaction} />
      <RecipientReply key={transaction.trn_id} transaction={transaction} refetch={refetch} />
      {isBill ? (
        <BillPayTransactionDetails
          status={bill_pay_status}
          from={transaction.pocket_name}
          paymentMethod={bill?.payment_method}
          paymentDate={transaction.user_transaction_date ?? transaction.date}
          estimatedPaymentDelivery={bill?.estimated_payment_delivery}
          paymentCompletedDate={bill?.payment_completed_date}
        />
      ) : null}
      <TransactionDetailsList
        pocketTransaction={transaction}
        hide={isBill}
        hostScreen={route.name}
      />
      {rdc ? <RdcTransactionDetails rdc={rdc} hold={transaction.hold} isPending={false} /> : null}
      <MerchantDetails
        posGeo={transaction.pos_geo}
        merchantName={getTransactionHeader(transaction)}
      />
      <RelatedRecords transaction={transaction} />
      {isTransactionCancelable(transaction) ? (
        <CancelTransactionButton transaction={transaction} refetch={refetch} />
      ) : null}
      <DisputeSection transaction={transaction} />
    </TransactionDetailsLayout>
  );
}
