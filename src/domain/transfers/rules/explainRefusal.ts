/*
 * Turns the outcome of the rules into text: a general one where the reason isn't for customers,
 * else the error type's own, or the reason if that has none.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import { getTransferRulesTextError } from '../texts/resultTexts';
import '../texts/transferStrings';
import type { TransferRuleResult } from './runRules';

/** What stands below an amount that the rules refuse. */
export function explainRefusal(rules: TransferRuleResult): string | undefined {
  if (rules.allow) return undefined;
  if (!rules.display) return templateTs1('transferNotPossible');
  return getTransferRulesTextError(rules.errorType, rules.reason) ?? rules.reason;
}
