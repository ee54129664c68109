import { PocketType, TRANSFER_FREQUENCY, type TransferFrequency } from '@/domain/banking/endpoints';
import { isDebitCard, isLinkedAccount, isPocketAccount } from '../accounts/accountKinds';
import type { TransferAccount } from '../accounts/TransferAccount';
import { isRecurringTransfer, type RecurringTransferState } from '../recurringTransfers';
import { TransferRuleError } from './runRules';

type Account = TransferAccount | undefined;

/** Each check gives true or throws; no customer reads what it says. */
function refuseWhen(isBroken: boolean, message: string): true {
  if (isBroken) throw new TransferRuleError(message);
  return true;
}

export const isTransferAccountDefined = (side: 'from' | 'to', account: Account): true =>
  refuseWhen(!account, `The selected ${side} account does not exist.`);

export const isFromAndToAccountsUnique = (from: TransferAccount, to: TransferAccount): true =>
  refuseWhen(from.id === to.id, 'The origin and destination accounts cannot be the same.') &&
  refuseWhen(
    isLinkedAccount(from) && isLinkedAccount(to),
    'The origin and destination accounts cannot be the Linked accounts.',
  );

export const isOriginAccountValidForDebitCardTargetAccount = (from: Account, to: Account): true =>
  refuseWhen(
    isLinkedAccount(from) && isDebitCard(to),
    'Cannot use a Linked Account for a transfer to Debit Account.',
  );

export const isAccountValidForDirectDepositTransfer = (
  from: Account,
  frequency: TransferFrequency,
): true =>
  refuseWhen(
    isLinkedAccount(from) && frequency === TRANSFER_FREQUENCY.UponDirectDeposit,
    'Cannot use a Linked Account for a Direct Deposit transfer.',
  );

export const isRecurringTransferStateValid = ({
  enabled,
  frequency,
}: RecurringTransferState): true =>
  refuseWhen(
    enabled && !isRecurringTransfer(frequency),
    `A valid recurring transfer option is required, current option: ${frequency}.`,
  );

export const POCKET_FEATURE_ERROR: Partial<Record<string, string>> = {
  transfer_out: 'The pocket account is not enabled for transfers.',
  ach_out: 'The pocket account is not enabled for transfers.',
};

export const NOT_A_POCKET = 'The account is not a pocket account.';

export const isFeatureEnabledOnPocket = (account: Account, feature: string): true =>
  refuseWhen(!isPocketAccount(account), NOT_A_POCKET) &&
  refuseWhen(
    isPocketAccount(account) && !account.account.active_features.includes(feature),
    POCKET_FEATURE_ERROR[feature] ?? `The account does not include "${feature}" feature.`,
  );

/** Makes a check that throws for the pocket types listed, each by the name it gives them. */
const isPocketOfNoType =
  (names: Partial<Record<PocketType, string>>) =>
  (account: TransferAccount | undefined): true => {
    if (!isPocketAccount(account)) throw new TransferRuleError(NOT_A_POCKET);
    const name = names[account.account.type];
    if (name) throw new TransferRuleError(`The pocket account cannot be of type ${name}.`);
    return true;
  };

export const isNotAutoSavePocket = isPocketOfNoType({
  [PocketType.Autosave]: 'auto-save',
  [PocketType.PayAutosave]: 'PayAutosave',
  [PocketType.OrrinSave]: 'OrrinSave',
});

export const isNotCreditLinePocket = isPocketOfNoType({ [PocketType.Borrowing]: 'Credit Line' });

export const isNotPosLoanPocket = isPocketOfNoType({ [PocketType.PosLoan]: 'Pos Loan' });

export const isNotCreditBuilderV2Pocket = isPocketOfNoType({
  [PocketType.CreditBuilderV2]: 'CreditBuilderV2',
});
