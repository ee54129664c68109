import { templateTs1 } from '@/core/strings/templateTs1';
import '../strings';

/** How long a text is and what it looks like, as the back end says. */
export type TextRules = {
  min?: number | string;
  max?: number | string;
  regex?: string;
};

/** What is wrong with a text; nothing where it is right. A rule that can't be read lets nothing pass. */
export function findFault(value: string, { min = 0, max = 0, regex }: TextRules) {
  if (value.length < Number(min)) return templateTs1('yupValidationMinLengthErrorText', { min });
  if (Number(max) > 0 && value.length > Number(max)) {
    return templateTs1('yupValidationMaxLengthErrorText', { max });
  }
  if (!regex) return undefined;
  const pattern = toPattern(regex);
  if (!pattern) return templateTs1('globalTransferRuleUnreadableText');
  return pattern.test(value) ? undefined : templateTs1('yupValidationRegexErrorText');
}

function toPattern(regex: string): RegExp | undefined {
  try {
    return new RegExp(regex);
  } catch {
    return undefined;
  }
}
