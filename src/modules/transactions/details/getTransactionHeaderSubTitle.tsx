import type { ReactNode } from 'react';
import { InlineLink } from 'vantu-ui/atoms/InlineLink';
import { Text } from 'vantu-ui/atoms/Text';
import { templateTs1 } from '@/core/strings/templateTs1';
import '@/domain/crypto/strings';
import { isFeeType, isRDCTransferType } from '@/domain/transactions/codes/trnCodePredicates';
import { toTransactionAmount } from '@/domain/transactions/rules/transactionFormats';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';
import './strings';

interface SubTitleInput {
  transaction: TransactionListTransaction;
  isVantuToVantuReversalTrn: boolean;
  isFailedPayment: boolean;
  rdcTransferWithEarlyFunds: boolean;
  isCryptoRecurring: boolean;
  navigateToDetailsAboutFee: (transaction: TransactionListTransaction) => void;
}

const alert = (text: string) => (
  <Text variant="title-xs-medium" color="accentE">
    {text}
  </Text>
);

/** The one thing most worth knowing under the amount. */
export function getTransactionHeaderSubTitle(input: SubTitleInput): ReactNode {
  const { transaction } = input;
  if (input.isVantuToVantuReversalTrn) return alert(templateTs1('refund'));
  if (input.isFailedPayment) return alert(templateTs1('posLoanTxnPaymentFailed'));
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
