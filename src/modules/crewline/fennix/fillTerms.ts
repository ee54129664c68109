import { EnhancedLogger } from '@/core/logger/EnhancedLogger';
import { toShortCurrency } from '@/domain/crewline/advanceTexts';
import type { FennixAuthorizationTerm } from '@/domain/crewline/endpoints';

export type FilledTerm = Pick<FennixAuthorizationTerm, 'title' | 'text' | 'displayType'>;

const logger = new EnhancedLogger({ namespace: 'useFennixAcceptedTerms', teamTag: 'CREWLINE' });

/** What the workplace service emphasizes, markdown calls strong. What is strong already stays so. */
const EMPHASIS = /(?<!\*)\*([^*]+)\*(?!\*)/g;

type Advance = {
  /** Dollars. */
  amount: number;
  /** Of the account that gets it. */
  accountNumber?: string | null;
};

/** The terms as they read for one advance. */
export function fillTerms(
  terms: readonly FennixAuthorizationTerm[],
  { amount, accountNumber }: Advance,
): FilledTerm[] {
  const lastFour = accountNumber?.slice(-4);
  if (terms.length > 0 && !lastFour) logger.error('No last4 provided to fill term');
  return terms.map(({ title, text, displayType, placeholderAmount, placeholderLast4 }) => ({
    title,
    displayType,
    text: [
      [placeholderAmount, toShortCurrency(amount)],
      [placeholderLast4, lastFour],
    ].reduce(
      (filled, [placeholder, value]) =>
        placeholder && value ? filled.replaceAll(placeholder, () => value) : filled,
      text.replace(EMPHASIS, '**$1**'),
    ),
  }));
}
