import { TransferRuleError, type TransferRuleErrorType } from './TransferRuleError';

export type TransferRuleResult =
  | { allow: true }
  | {
      allow: false;
      reason: string;
      /** The reason is written for the customer. */
      display: boolean;
      errorType?: TransferRuleErrorType;
    };

/** Runs the checks up to the first that throws, and tells what it said. */
export function runRules(check: () => void): TransferRuleResult {
  try {
    check();
    return { allow: true };
  } catch (error) {
    const reason = error instanceof Error ? error.message : '';
    return error instanceof TransferRuleError
      ? { allow: false, reason, display: error.displayToUser, errorType: error.errorType }
      : { allow: false, reason, display: false };
  }
}
