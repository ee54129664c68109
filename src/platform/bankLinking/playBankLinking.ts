import { showPartnerPage } from '@/platform/partnerPage/showPartnerPage';
import { type BankLinkingOutcome, type BankLinkingSession, NO_SERVICE } from './BankLinkingOutcome';

/** Lets the stand-in at the address given play the firm that links banks, if there is one. */
export async function playBankLinking(
  { linkToken, onEvent }: BankLinkingSession,
  standInAddress?: string,
): Promise<BankLinkingOutcome> {
  if (!standInAddress) return NO_SERVICE;
  onEvent({ name: 'OPEN' });
  const text = await showPartnerPage({
    title: 'Link your bank',
    url: `${standInAddress}/session`,
    secrets: { 'link-token': linkToken },
  });
  const outcome: BankLinkingOutcome = text ? JSON.parse(text) : { type: 'exit' };
  if (outcome.type === 'success') onEvent({ name: 'HANDOFF' });
  else if (outcome.errorCode) onEvent({ ...outcome, name: 'ERROR' });
  else onEvent({ name: 'EXIT', exitStatus: 'closed' });
  return outcome;
}
