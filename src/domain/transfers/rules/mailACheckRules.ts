/*
 * Checks the amount of a mailed check against what the account can give, then the accounts
 * themselves. makeCheck builds two checks that differ in their text for too little money, and each
 * run function uses one of them inside runRules. The second version also passes the fee on, so a
 * refusal can name it.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransferAccount } from '../accounts/TransferAccount';
import { isTransferAccountDefined } from './accountChecks';
import { explainLack } from './explainLack';
import { isAbove } from './limits';
import { runRules, TransferRuleError } from './runRules';
import './strings';

type MailedCheck = { transferAmount: number; availableBalance?: number; fee?: number };

/**
 * Takes a function, so the text is looked up when a refusal needs it. A balance that isn't known
 * counts as 0 and refuses any amount of a cent or more.
 */
const makeCheck =
  (getInsufficientFundsText: () => string) =>
  ({ transferAmount, availableBalance = 0, fee }: MailedCheck): true => {
    if (!isAbove(transferAmount, 0)) throw new TransferRuleError('Amount must be greater than 0');
    if (isAbove(transferAmount, availableBalance)) {
      throw new TransferRuleError(
        explainLack(
          { amount: transferAmount, most: availableBalance, fee },
          getInsufficientFundsText(),
        ),
        true,
        'INSUFFICIENT_BALANCE',
      );
    }
    return true;
  };

export const isMailACheckTransferAmountValid = makeCheck(() =>
  templateTs1('mailACheckInsufficientFundsText'),
);
export const isMailACheckTransferAmountValidV2 = makeCheck(() =>
  templateTs1('transferInsufficientFundsErrorText'),
);

type MailedCheckInput = {
  amount: number;
  /** What the account holds, less the fee. */
  maxAmount?: number;
  fee?: number;
  from?: TransferAccount;
};

export function runMailACheckAmountRules({
  amount,
  maxAmount,
  from,
  to,
}: MailedCheckInput & { to?: TransferAccount }) {
  const result = runRules(() => {
    // Passes no fee, so explainLack always gives the plain text here.
    isMailACheckTransferAmountValid({ transferAmount: amount, availableBalance: maxAmount });
    isTransferAccountDefined('to', to);
    isTransferAccountDefined('from', from);
  });
  if (result.allow) return result;
  // Drops the error type, so callers of this version get the reason and the display flag alone.
  const { errorType: _, ...refusal } = result;
  return refusal;
}

export const runMailACheckAmountRulesV2 = ({ amount, maxAmount, fee, from }: MailedCheckInput) =>
  runRules(() => {
    // `maxAmount` has the fee off already and explainLack adds it back: with 97 and a fee of 3, 98
    // is blamed on the fee, 101 isn't.
    isMailACheckTransferAmountValidV2({ transferAmount: amount, availableBalance: maxAmount, fee });
    isTransferAccountDefined('from', from);
  });
