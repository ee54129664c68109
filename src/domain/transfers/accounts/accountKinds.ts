import { type BankingPocket, OwnerRelation, PocketType } from '@/domain/banking/endpoints';
import { isUserGeneratedPocket } from '@/domain/banking/pockets/pocketRules';
import {
  DebitCardTransferAccount,
  FinancialDeviceBankTransferAccount,
  FinancialDeviceDebitCardTransferAccount,
  LinkedTransferAccount,
  PocketTransferAccount,
  type TransferAccount,
  type TransferDestination,
} from './TransferAccount';

type Account = TransferAccount | TransferDestination | undefined;

export const isPocketAccount = (account: Account): account is PocketTransferAccount =>
  account instanceof PocketTransferAccount;
/** Not for a bank account that only pays loans. */
export const isLinkedAccount = (account: Account): account is LinkedTransferAccount =>
  account instanceof LinkedTransferAccount;
/** Not for a card that only pays loans. */
export const isDebitCard = (account: Account): account is DebitCardTransferAccount =>
  account instanceof DebitCardTransferAccount;
export const isPosLoanDebitCard = (
  account: Account,
): account is FinancialDeviceDebitCardTransferAccount =>
  account instanceof FinancialDeviceDebitCardTransferAccount;
export const isPosLoanBankAccount = (
  account: Account,
): account is FinancialDeviceBankTransferAccount =>
  account instanceof FinancialDeviceBankTransferAccount;

export const isTransferDestination = (account: Account): account is TransferDestination =>
  account !== undefined && 'address' in account;

const isPocketWhere = (test: (pocket: BankingPocket) => boolean) => (account: Account) =>
  isPocketAccount(account) && test(account.account);
const isPocketOf = (...types: PocketType[]) => isPocketWhere(({ type }) => types.includes(type));

export const isCheckingPocketAccount = isPocketWhere(
  ({ type, is_default }) => type === PocketType.Spending && is_default,
);
export const isCreditLinePocket = isPocketOf(PocketType.Borrowing);
export const isPosLoanPocket = isPocketOf(PocketType.PosLoan);
export const isCreditBuilderV2Pocket = isPocketOf(PocketType.CreditBuilderV2);

/** Savings that someone else shares stand among the customer's own goals. */
export const isSystemGeneratedPocket = isPocketWhere(
  (pocket) =>
    !isUserGeneratedPocket(pocket) &&
    !(pocket.type === PocketType.Saving && pocket.context_user_relation === OwnerRelation.Member),
);

/** Pockets that may take in, or give out, money from outside without a transfer. */
const isOwnSpendingOrSavingPocket = isPocketWhere(
  ({ type, context_user_relation }) =>
    (type === PocketType.Spending || type === PocketType.Saving) &&
    context_user_relation === OwnerRelation.Owner,
);
export const isAllowableCashInPocketType = isOwnSpendingOrSavingPocket;
export const isAllowableCashOutPocketType = isOwnSpendingOrSavingPocket;
export const isAllowableRdcPocketType = isOwnSpendingOrSavingPocket;

/** No money comes into these from a debit card. */
export const isRestrictedDebitAFTPocket = isPocketOf(
  PocketType.CreditBuilderV2,
  PocketType.PosLoan,
  PocketType.Autosave,
  PocketType.Borrowing,
  PocketType.OrrinSave,
  PocketType.PayAutosave,
);

const AUTOMATIC_SAVING_TYPES: string[] = [
  PocketType.Autosave,
  PocketType.PayAutosave,
  PocketType.OrrinSave,
];
/** Whether pockets of a type fill by themselves. */
export const isAutomaticSavingPocketType = (type?: string): boolean =>
  type !== undefined && AUTOMATIC_SAVING_TYPES.includes(type);
