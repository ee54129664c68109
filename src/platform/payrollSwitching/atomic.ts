import { showPartnerPage } from '@/platform/partnerPage/showPartnerPage';

export type AtomicConfig = {
  /** Made by our back end for one customer. */
  publicToken: string;
  /** The page that the customer sees first. */
  deeplink: { step: 'search-company' };
  tasks: { operation: 'deposit' }[];
  theme: { dark: boolean };
  scope: 'user-link';
};

export type AtomicSession = {
  config: AtomicConfig;
  /** Hears of each step that the customer takes there. */
  onInteraction: (interaction: { name: string }) => void;
};

/** The task that switched the pay, or why the customer came back without. */
export type AtomicOutcome = { taskId: string } | { reason: string };

/** Lets the stand-in at the address given play the firm; rejects where there is none. */
export async function playAtomic(
  { config, onInteraction }: AtomicSession,
  standInAddress?: string,
): Promise<AtomicOutcome> {
  if (!standInAddress) throw new Error('This build can’t switch direct deposits');
  const text = await showPartnerPage({
    title: 'Switch your direct deposit',
    url: `${standInAddress}/atomic`,
    secrets: { token: config.publicToken },
  });
  if (!text) return { reason: 'closed' };
  const { interactions, ...outcome }: AtomicOutcome & { interactions: string[] } = JSON.parse(text);
  for (const name of interactions) onInteraction({ name });
  return outcome;
}
