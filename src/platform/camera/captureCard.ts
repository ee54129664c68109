import { NativeModules } from 'react-native';
import type { ScannedCard } from './ScannedCard';

type BlinkCardModule = { captureCard(): Promise<ScannedCard> };

/** Only some builds have it. */
const findModule = (): BlinkCardModule | null | undefined => NativeModules.BlinkCardModule;

export const canCaptureCard = (): boolean => Boolean(findModule());

/** Opens the card scanner; rejects when it ends without a card. */
export async function captureCard(): Promise<ScannedCard> {
  const module = findModule();
  if (!module) throw new Error('This build has no card scanner');
  return module.captureCard();
}
