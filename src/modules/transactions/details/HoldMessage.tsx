import { skipToken } from '@reduxjs/toolkit/query/react';
import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingDebitOctOutStatusQuery } from '@/domain/banking/bankingPocketsApi';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import {
  getTransactionHoldContent,
  getTransactionHoldHeader,
} from '@/domain/transactions/transactionTexts';
import { useGetVantuToVantuStatusQuery } from '@/domain/vantuToVantu/vantuToVantuApi';

export function HoldMessage({ transaction }: { transaction: TransactionListTransaction }) {
  const message = useGetTransactionDetailsHoldMessage({ transaction });
  if (!message || transaction.canceled_date) return null;
  return (
    <Card paddingVertical="m" gap="tiny" testID="transaction-details-hold">
      <Text variant="title-s-bold" accessibilityRole="header">
        {message.transactionHoldHeader}
      </Text>
      {message.transactionHoldContent ? (
        <Text variant="body-s-regular" color="contentSecondary">
          {message.transactionHoldContent}
        </Text>
      ) : null}
    </Card>
  );
}

/** Nothing else refreshes a status, and the customer may have answered the text message since. */
const ALWAYS_FRESH = { refetchOnMountOrArgChange: true };

/** Why a pending transaction is pending, once that is known. */
function useGetTransactionDetailsHoldMessage({
  transaction,
}: {
  transaction: TransactionListTransaction;
}) {
  const userId = useAppSelector(selectUserId);
  const isPending = transaction.type === 'PendingTransaction';
  const vantuToVantuId = transaction.vantu_to_vantu_details?.vantu_to_vantu_id;
  const debitOctId = transaction.debit_oct_out_details?.debit_oct_out_id;
  const payment = useGetVantuToVantuStatusQuery(
    isPending && vantuToVantuId ? { userId, vantuToVantuId } : skipToken,
    ALWAYS_FRESH,
  );
  const push = useGetBankingDebitOctOutStatusQuery(
    isPending && debitOctId ? { userId, debitOctId } : skipToken,
    ALWAYS_FRESH,
  );
  if (!isPending || payment.isFetching || push.isFetching) return undefined;

  const held = {
    category: transaction.category,
    trnCode: transaction.trn_code,
    isPendingSMSVerification: [payment.data?.status, push.data?.status].includes(
      'MOVE_FUND_VERIFICATION_REQUIRED',
    ),
  };
  return {
    transactionHoldHeader: getTransactionHoldHeader(held),
    transactionHoldContent: getTransactionHoldContent(held),
  };
}
