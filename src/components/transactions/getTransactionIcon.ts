import type { IconName } from 'vantu-ui/icons/icons';
import {
  isFailedBillPay,
  type TransactionVariant,
} from '@/domain/transactions/getTransactionVariant';
import {
  isACH,
  isAtmWithdrawalType,
  isBillPayType,
  isCashAdvanceType,
  isCreditBuilderPaymentType,
  isCryptoTransactionType,
  isDebitOctTransactionType,
  isFeeType,
  isGlobalTransferType,
  isLoanLateFeeTransactionType,
  isLoanRefundType,
  isOverdraftType,
  isSavingsBackupTransferType,
  isVantuToVantuType,
  oneOf,
} from '@/domain/transactions/transactionKinds';
import { TRN_CODE } from '@/domain/transactions/trnCodes';
import {
  type CategoryIcon,
  getCategoryIconColors,
  getMerchantCategoryIconName,
  type IconColors,
} from './categoryIcons';

export type TransactionIconInput = {
  /** As `forceTrnsCategory` gives it. */
  category: string;
  variant: TransactionVariant;
  trnCode?: string;
  isDebit?: boolean;
  /** Set for what a purchase earned. */
  isReward?: boolean | 'gasReward';
  loanTransactionType?: string;
};

const icon = (name: IconName, kind: string): CategoryIcon => ({
  name,
  testID: `transaction-${kind}-icon`,
});

const FORCED = new Map([
  ['BillPay', icon('CashControlBillPay', 'bill-pay')],
  ['BillPayError', icon('GenericWarningCircle', 'bill-pay-error')],
  ['LoanRefund', icon('MoneyMovementMoneyIn', 'loan-refund')],
]);

export const getTransactionIcon = (input: TransactionIconInput): CategoryIcon =>
  FORCED.get(input.category) ?? getIconByCode(input) ?? getMerchantCategoryIconName(input.category);

/** What there is no merchant for. */
function getIconByCode({ trnCode, isDebit, isReward, loanTransactionType }: TransactionIconInput) {
  if (isReward === 'gasReward') return icon('GenericGas', 'gas');
  if (isReward) return icon('GenericRewardsBadge', 'reward');
  if (isAtmWithdrawalType(trnCode)) return icon('CashControlWithdrawCash', 'atm');
  if (isCryptoTransactionType(trnCode)) return icon('CryptoGeneric', 'crypto');
  if (isShareOrder(trnCode)) return icon('ProductInvest', 'invest');
  if (isVantuToVantuType(trnCode)) return icon('CashControlVantuToVantu', 'person');
  if (isCashAdvanceType(trnCode)) return icon('ProductCashAdvance', 'cash-advance');
  if (isGlobalTransferType(trnCode)) return icon('CashControlGlobalTransfer', 'global');
  if (isDirectDeposit(trnCode)) return icon('TransactionPaycheck', 'paycheck');
  if (isPocketTransfer(trnCode)) return icon('CashControlTransfer', 'transfer');
  if (isTransfer(trnCode)) {
    return isDebit
      ? icon('MoneyMovementMoneyOut', 'money-out')
      : icon('MoneyMovementMoneyIn', 'money-in');
  }
  const isFee = isFeeType(trnCode) || isLoanLateFeeTransactionType(loanTransactionType);
  if (isFee) return icon('GenericFee', 'fee');
  if (isLoanPayment(trnCode)) return icon('ProductPayLater', 'loan-payment');
  if (isCreditBuilderPaymentType(trnCode)) return icon('ProductCreditBuilder', 'credit-builder');
  return undefined;
}

const isPocketTransfer = oneOf(TRN_CODE.POCKET_TRANSFER);
const isCardFunding = oneOf(TRN_CODE.CARD_FUNDING);
const isCashDeposit = oneOf(TRN_CODE.BARCODE_CASH_DEPOSIT);
const isShareOrder = oneOf(TRN_CODE.INVEST_BUY, TRN_CODE.INVEST_SELL);
const isLoanPayment = oneOf(TRN_CODE.LOAN_PAYMENT);
const isDirectDeposit = oneOf(TRN_CODE.DIRECT_DEPOSIT);

const isTransfer = (code: string | undefined): boolean =>
  [
    isACH,
    isCardFunding,
    isCashDeposit,
    isDebitOctTransactionType,
    isOverdraftType,
    isSavingsBackupTransferType,
  ].some((test) => test(code));

export const getMerchantCategoryIconColors = (
  category: string,
  variant: TransactionVariant = 'posted',
  inverted = false,
): IconColors =>
  getCategoryIconColors(
    (FORCED.get(category) ?? getMerchantCategoryIconName(category)).name,
    variant,
    inverted,
  );

export function getTransactionIconColors(input: TransactionIconInput): IconColors {
  const { isReward, trnCode, category, variant } = input;
  if (isReward === 'gasReward') return { wellColor: 'contentTertiary', color: 'contentPrimary' };
  if (isReward) return { wellColor: 'accentBDark', color: 'accentB' };
  if (isAtmWithdrawalType(trnCode)) return { wellColor: 'accentA', color: 'accentAExtraDark' };
  if (isCryptoTransactionType(trnCode)) {
    return { wellColor: 'productCryptoPrimary', color: 'productCryptoExtraDark' };
  }
  return getMerchantCategoryIconColors(category, variant);
}

/** Bills paid for the customer and loans paid back have icons of their own, whatever was bought. */
export function forceTrnsCategory(code: string | undefined, category = '', billPayStatus?: string) {
  if (isBillPayType(code)) return isFailedBillPay(billPayStatus) ? 'BillPayError' : 'BillPay';
  if (code === TRN_CODE.BILL_PAY_RETURN) return 'BillPay';
  return isLoanRefundType(code) ? 'LoanRefund' : category;
}
