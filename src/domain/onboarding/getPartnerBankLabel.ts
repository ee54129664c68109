import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

/** The name of the bank that holds a checking account; nothing for a code that isn't known. */
export function getPartnerBankLabel(code?: string): string | undefined {
  if (code === 'CCB') return templateTs1('cresswellCommunityBank');
  if (code === 'LEAD') return templateTs1('leadBank');
  return undefined;
}

/** Says which bank holds the account; both while it isn't known which. */
export function getBankProviderText(code?: string): string {
  const partnerBank = getPartnerBankLabel(code);
  return partnerBank
    ? templateTs1('bankProviderTerms', { partnerBank })
    : templateTs1('bankProviderEitherTerms');
}
