/*
 * Builds checks that each keep certain pocket types out of a transfer. One factory holds the
 * logic, and each exported check gives it the types to refuse with the names to put in the
 * message.
 */
import { PocketType } from '@/domain/banking/endpoints/pocketTypes';
import { isPocketAccount } from '../accounts/accountKinds';
import type { TransferAccount } from '../accounts/TransferAccount';
import { NOT_A_POCKET } from './accountChecks';
import { TransferRuleError } from './TransferRuleError';

/** Makes a check that throws for the pocket types listed, each by the name it gives them. */
const isPocketOfNoType =
  (names: Partial<Record<PocketType, string>>) =>
  (account: TransferAccount | undefined): true => {
    // Other accounts and a missing one stop here, so the type below is read from a pocket alone.
    if (!isPocketAccount(account)) throw new TransferRuleError(NOT_A_POCKET);
    // A type that isn't listed has no name and passes: an auto-save pocket is refused by the first
    // check below but not by the credit line one.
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
