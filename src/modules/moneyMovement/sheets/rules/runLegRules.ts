import { TransferRuleError } from '@/domain/transfers/rules/runRules';

/** Whether one side of a transfer may be used; the error tells rows more than its message. */
export type LegRuleResult = {
  allow: boolean;
  reason?: string;
  /** The reason is written for the customer. */
  display?: boolean;
  error?: TransferRuleError;
};

export function runLegRules(check: () => void): LegRuleResult {
  try {
    check();
    return { allow: true };
  } catch (error) {
    const rule = error instanceof TransferRuleError ? error : undefined;
    return {
      allow: false,
      reason: error instanceof Error ? error.message : '',
      display: rule?.displayToUser ?? false,
      error: rule,
    };
  }
}
