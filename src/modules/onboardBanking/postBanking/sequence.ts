import { canRequestTrackingPermission } from '@/platform/trackingPermission';

export type PostBankingPage = 'DirectDepositInterstitialCrossSell' | 'ATTPromptScreen';

type Step = { isShown: () => Promise<boolean>; next?: PostBankingPage };

const SEQUENCE: Record<PostBankingPage, Step> = {
  DirectDepositInterstitialCrossSell: { isShown: async () => true, next: 'ATTPromptScreen' },
  // It announces the phone's own question.
  ATTPromptScreen: { isShown: () => canRequestTrackingPermission().catch(() => false) },
};

/** The next page that this device shows; nothing after the last one. */
export async function pageAfter(current: PostBankingPage): Promise<PostBankingPage | undefined> {
  const { next } = SEQUENCE[current];
  if (!next || (await SEQUENCE[next].isShown())) return next;
  return pageAfter(next);
}
