import type { RouteProp } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { MerchantDetails } from '@/components/transactions/MerchantDetails';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  useGetBankingRdcCheckStatusQuery,
  useGetBankingTransactionsTrnIdSeqNbrQuery,
} from '@/domain/banking/bankingApi';
import { getPaymentDate } from '@/domain/billPay/getPaymentDate';
import type { RdcCheckStatus } from '@/domain/transactions/endpoints';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { isRDCTransferType } from '@/domain/transactions/transactionKinds';
import { getTransactionHeader } from '@/domain/transactions/transactionTexts';
import { RdcTransactionDetails } from '../checkDeposit/RdcTransactionDetails';
import { DisputeSection } from '../dispute/status/DisputeSection';
import type { TransactionDetailsParams, TransactionsRoutes } from '../routes';
import { BankingTransactionHeader } from './BankingTransactionHeader';
import { BillPayTransactionDetails } from './BillPayTransactionDetails';
import { CancelTransactionButton, isTransactionCancelable } from './CancelTransactionButton';
import { EarnedRewards } from './EarnedRewards';
import { HoldMessage } from './HoldMessage';
import { RecipientReply } from './RecipientReply';
import { RelatedRecords } from './related/RelatedRecords';
import { TransactionDetailsLayout } from './TransactionDetailsLayout';
import { TransactionDetailsList } from './TransactionDetailsList';
import { useNamedTransaction } from './useTransactionPocket';

type Props = {
  route: RouteProp<TransactionsRoutes, 'TransactionDetails' | 'TransactionDetailsModal'>;
};

/** All that is known of one transaction, and what can be done about it. */
export function BaseTransactionDetailsScreen({ route }: Props) {
  const { query, rdc } = useTransactionDetails(route.params);
  return (
    <TransactionDetailsLayout query={query}>
      {(transaction) => (
        <Details
          transaction={transaction}
          pocketId={route.params.pocketId}
          rdc={rdc}
          hostScreen={route.name}
        />
      )}
    </TransactionDetailsLayout>
  );
}

interface DetailsProps {
  transaction: BankingTransactionDetails;
  pocketId?: string;
  rdc?: RdcCheckStatus;
  hostScreen: string;
}

function Details({ transaction, pocketId, rdc, hostScreen }: DetailsProps) {
  const named = useNamedTransaction(transaction, pocketId);
  const { bill_pay_status, bill_pay_details: bill } = transaction;
  const isBill = Boolean(bill_pay_status ?? bill) && !transaction.mailed_check;
  return (
    <>
      <BankingTransactionHeader transaction={transaction} rdc={rdc} />
      {isBill ? null : <HoldMessage transaction={transaction} />}
      <RecipientReply key={transaction.trn_id} transaction={transaction} />
      {isBill ? (
        <BillPayTransactionDetails
          status={bill_pay_status}
          from={named?.pocket_name}
          paymentMethod={bill?.payment_method}
          paymentDate={getPaymentDate(transaction)}
          estimatedPaymentDelivery={bill?.estimated_payment_delivery}
          paymentCompletedDate={bill?.payment_completed_date}
        />
      ) : null}
      <TransactionDetailsList pocketTransaction={named} hide={isBill} hostScreen={hostScreen} />
      {rdc ? <RdcTransactionDetails rdc={rdc} hold={transaction.hold} isPending={false} /> : null}
      <MerchantDetails
        posGeo={transaction.pos_geo}
        merchantName={getTransactionHeader(transaction)}
      />
      <EarnedRewards transaction={transaction} />
      <RelatedRecords transaction={transaction} />
      {isTransactionCancelable(transaction) ? (
        <CancelTransactionButton transaction={transaction} />
      ) : null}
      <DisputeSection transaction={transaction} />
    </>
  );
}

/** The other side may have replied, canceled or moved on since. */
const ALWAYS_FRESH = { refetchOnMountOrArgChange: true };

/** One transaction and, for a check deposited by photo, its deposit. */
function useTransactionDetails({ trnId, sequenceNumber, type }: TransactionDetailsParams) {
  const userId = useAppSelector(selectUserId);
  const details = useGetBankingTransactionsTrnIdSeqNbrQuery(
    { transactionId: trnId, sequenceNumber, userId, type },
    ALWAYS_FRESH,
  );
  const transaction = details.currentData;
  const receiptNumber = isRDCTransferType(transaction?.trn_code) && transaction?.receipt_number;
  const deposit = useGetBankingRdcCheckStatusQuery(
    receiptNumber ? { userId, receiptNumber } : skipToken,
    ALWAYS_FRESH,
  );
  // The amount on top depends on how much of the check is free.
  const awaitsDeposit = deposit.isFetching && !deposit.currentData;
  return {
    query: awaitsDeposit ? { isFetching: true } : details,
    rdc: deposit.currentData,
  };
}
