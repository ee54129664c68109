import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isCryptoRecurringBuy } from '@/domain/crypto/cryptoOrders';
import type { RdcCheckStatus, TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionVariant } from '@/domain/transactions/getTransactionVariant';
import { toAvailabilityTime, toTransactionAmount } from '@/domain/transactions/transactionFormats';
import {
  isACH,
  isFeeType,
  isLoanFailedTransactionType,
  isRDCTransferType,
  isVantuToVantuReversal,
} from '@/domain/transactions/transactionKinds';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';
import '@/domain/crypto/strings';
import './strings';

type Props = { transaction: TransactionListTransaction; rdc?: RdcCheckStatus };

export function BankingTransactionHeader({ transaction, rdc }: Props) {
  const earlyFunds = earlyFundsOf(transaction.amount, rdc);
  const isAwaited = isACH(transaction.trn_code) && getTransactionVariant(transaction) === 'pending';
  return (
    <TransactionDetailsHeader
      transaction={transaction}
      amount={earlyFunds}
      subheader={
        getTransactionHeaderSubTitle(transaction, earlyFunds !== undefined) ??
        (isAwaited ? getAchAvailabilitySubHeader(transaction.hold) : undefined)
      }
    />
  );
}

/** The part of a check that is free while the rest is still held. */
function earlyFundsOf(amount: number, rdc?: RdcCheckStatus): number | undefined {
  const { is_hold_expired, hold_amount = 0 } = rdc?.partial_funds_availability ?? {};
  const isPartlyHeld = !is_hold_expired && hold_amount > 0 && hold_amount < amount;
  return isPartlyHeld && rdc?.status !== 'CHECK_RETURNED' ? amount - hold_amount : undefined;
}

/** The one thing most worth knowing under the amount. */
function getTransactionHeaderSubTitle(
  transaction: TransactionListTransaction,
  hasEarlyFunds: boolean,
): ReactNode {
  const { trn_code, loan_transaction_type, crypto_details, amount } = transaction;
  if (isVantuToVantuReversal(transaction)) return <Warning text={templateTs1('refund')} />;
  if (isLoanFailedTransactionType(loan_transaction_type)) {
    return <Warning text={templateTs1('posLoanTxnPaymentFailed')} />;
  }
  if (isCryptoRecurringBuy(crypto_details)) return templateTs1('cryptoRecurringBuy');
  if (isFeeType(trn_code)) return <AboutFeeLink trnCode={trn_code} />;
  if (isRDCTransferType(trn_code) && hasEarlyFunds) {
    return templateTs1('transactionDetailsRdcPatialFundAvailableSubHeader', {
      totalAmount: toTransactionAmount(amount, true),
    });
  }
  return undefined;
}

const Warning = ({ text }: { text?: string }) => (
  <Text variant="title-xs-medium" color="accentE">
    {text}
  </Text>
);

function AboutFeeLink({ trnCode }: { trnCode: string }) {
  const { navigate } = useNavigation();
  return (
    <InlineLink
      product="Cash"
      underline={false}
      onPress={() => navigate('TransactionDetailsAboutFeeDetails', { trnCode })}
      analytics={['TransactionDetailsAboutFee']}
      testID="transaction-details-about-fee"
    >
      {templateTs1('pocketTransactionAboutFee')}
    </InlineLink>
  );
}

export const getAchAvailabilitySubHeader = (hold?: { availability_datetime?: string }) =>
  hold?.availability_datetime
    ? templateTs1(
        'transactionDetailsACHAvailabilitySubHeader',
        toAvailabilityTime(hold.availability_datetime),
      )
    : undefined;
