import { useNavigation } from '@react-navigation/native';
import type { RdcCheckStatus } from '@/domain/banking/endpoints/checkDepositTypes';
import { isCryptoRecurringBuy } from '@/domain/crypto/isCryptoRecurringBuy';
import { isLoanFailedTransactionType } from '@/domain/transactions/codes/loanTransactionTypes';
import { isACH, isVantuToVantuReversal } from '@/domain/transactions/codes/trnCodePredicates';
import { getTransactionVariant } from '@/domain/transactions/rules/getTransactionVariant';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';
import { getTransactionHeaderSubTitle } from './getTransactionHeaderSubTitle';
import { getAchAvailabilitySubHeader } from './model/getAchAvailabilitySubHeader';
import { TransactionDetailsHeader } from './TransactionDetailsHeader';

type Props = { transaction: TransactionListTransaction; rdc?: RdcCheckStatus };

/** The part of a check that is free while the rest is still held. */
function earlyFundsOf(amount: number, rdc?: RdcCheckStatus): number | undefined {
  const { is_hold_expired, hold_amount = 0 } = rdc?.partial_funds_availability ?? {};
  const isPartlyHeld = !is_hold_expired && hold_amount > 0 && hold_amount < amount;
  return isPartlyHeld && rdc?.status !== 'CHECK_RETURNED' ? amount - hold_amount : undefined;
}

export function BankingTransactionHeader({ transaction, rdc }: Props) {
  const { navigate } = useNavigation();
  const earlyFunds = earlyFundsOf(transaction.amount, rdc);
  const subTitle = getTransactionHeaderSubTitle({
    transaction,
    isVantuToVantuReversalTrn: isVantuToVantuReversal(transaction),
    isFailedPayment: isLoanFailedTransactionType(transaction.loan_transaction_type),
    rdcTransferWithEarlyFunds: earlyFunds !== undefined,
    isCryptoRecurring: isCryptoRecurringBuy(transaction.crypto_details),
    navigateToDetailsAboutFee: ({ trn_code }) =>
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
