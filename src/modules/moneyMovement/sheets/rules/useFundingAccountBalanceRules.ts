import type { TransferAccount } from '@/domain/transfers/accounts/TransferAccount';
import { isFundingAccountBalanceValid } from '@/domain/transfers/rules/amountChecks';
import { type LegRuleResult, runLegRules } from './runLegRules';

type Options = {
  account?: TransferAccount;
  transferAmount: number;
  /** What another bank told of the account there. */
  externalAccountBalance?: number;
  isRecurrent: boolean;
};

/** Whether the account holds the amount; nobody knows what it will hold on a later day. */
export function useFundingAccountBalanceRules(options: Options): LegRuleResult {
  const { account, transferAmount, externalAccountBalance, isRecurrent } = options;
  if (!account) return { allow: false };
  if (isRecurrent) return { allow: true };
  return runLegRules(() =>
    isFundingAccountBalanceValid(account, transferAmount, externalAccountBalance),
  );
}
