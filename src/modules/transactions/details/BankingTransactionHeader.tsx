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
  const { navigate } = useNavigation();
  const earlyFunds = earlyFundsOf(transaction.amount, rdc);
  const subTitle = getTransactionHeaderSubTitle({
    transaction,
    isVantuToVantuReversalTrn: isVantuToVantuReversal(transaction),
    isFailedPayment: isLoanFailedTransactionType(transaction.loan_transaction_type),
    rdcTransferWithEarlyFunds: earlyFunds !== undefined,
    isCryptoRecurring: isCryptoRecurringBuy(transaction.crypto_details),
    navigateToDetailsAboutFee: ({ trn_code = '' }) =>
      navigate('TransactionDetailsAboutFeeDetails', { trnCode: trn_code }),
  });
  const isAwaited = isACH(transaction.trn_code) && getTransactionVariant(transaction) === 'pending';
  return (
    <TransactionDetailsHeader
      transaction={transaction}
      amount={earlyFunds}
      subheader={
        subTitle ?? (isAwaited ? getAchAvailabilitySubHeader(transaction.hold) : undefined)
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

interface SubTitleInput {
  transaction: TransactionListTransaction;
  isVantuToVantuReversalTrn: boolean;
  isFailedPayment: boolean;
  rdcTransferWithEarlyFunds: boolean;
  isCryptoRecurring: boolean;
  navigateToDetailsAboutFee: (transaction: TransactionListTransaction) => void;
}

/** The one thing most worth knowing under the amount. */
function getTransactionHeaderSubTitle(input: SubTitleInput): ReactNode {
  const { transaction } = input;
  if (input.isVantuToVantuReversalTrn) return warning(templateTs1('refund'));
  if (input.isFailedPayment) return warning(templateTs1('posLoanTxnPaymentFailed'));
  if (input.isCryptoRecurring) return templateTs1('cryptoRecurringBuy');
  if (isFeeType(transaction.trn_code)) {
    return (
      <InlineLink
        product="Cash"
        underline={false}
        onPress={() => input.navigateToDetailsAboutFee(transaction)}
        analytics={['TransactionDetailsAboutFee']}
        testID="transaction-details-about-fee"
      >
        {templateTs1('pocketTransactionAboutFee')}
      </InlineLink>
    );
  }
  if (isRDCTransferType(transaction.trn_code) && input.rdcTransferWithEarlyFunds) {
    return templateTs1('transactionDetailsRdcPatialFundAvailableSubHeader', {
      totalAmount: toTransactionAmount(transaction.amount, true),
    });
  }
  return undefined;
}

const warning = (text: string) => (
  <Text variant="title-xs-medium" color="accentE">
    {text}
  </Text>
);

export const getAchAvailabilitySubHeader = (hold?: { availability_datetime?: string }) =>
  hold?.availability_datetime
    ? templateTs1(
        'transactionDetailsACHAvailabilitySubHeader',
        toAvailabilityTime(hold.availability_datetime),
      )
    : undefined;
