import { isIOS } from '@/platform/os';

export type PostBankingPage = 'DirectDepositInterstitialCrossSell' | 'ATTPromptScreen';
type Entry = 'Initial' | PostBankingPage;

const SEQUENCE: Record<Entry, { isShown: () => boolean; next?: PostBankingPage }> = {
  Initial: { isShown: () => true, next: 'DirectDepositInterstitialCrossSell' },
  DirectDepositInterstitialCrossSell: { isShown: () => true, next: 'ATTPromptScreen' },
  ATTPromptScreen: { isShown: isIOS },
};

/** The next page that this device shows; nothing after the last one. */
export function pageAfter(current: Entry): PostBankingPage | undefined {
  const { next } = SEQUENCE[current];
  if (!next || SEQUENCE[next].isShown()) return next;
  return pageAfter(next);
}
