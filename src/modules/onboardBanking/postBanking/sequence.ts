import { isIOS } from '@/platform/os';

export type PostBankingPage = 'DirectDepositInterstitialCrossSell' | 'ATTPromptScreen';

const SEQUENCE: Record<PostBankingPage, { isShown: () => boolean; next?: PostBankingPage }> = {
  DirectDepositInterstitialCrossSell: { isShown: () => true, next: 'ATTPromptScreen' },
  ATTPromptScreen: { isShown: isIOS },
};

/** The next page that this device shows; nothing after the last one. */
export function pageAfter(current: PostBankingPage): PostBankingPage | undefined {
  const { next } = SEQUENCE[current];
  if (!next || SEQUENCE[next].isShown()) return next;
  return pageAfter(next);
}
