import { isWeb } from '@/platform/os';
import type { ScannedCard } from './ScannedCard';

/** Only a browser that plays a phone plays its scanner. */
export const canCaptureCard = (): boolean => !isWeb();

/** Asks which card lies before the camera: number, expiry and security code. */
export async function captureCard(): Promise<ScannedCard> {
  const card = window.prompt('The card before the camera', '4242424242424242 12/34 123');
  if (card === null) {
    throw Object.assign(new Error('The scanner was closed'), { code: 'USER_CANCELLED' });
  }
  const [cardPan = '', cardExp = '', cardCVV = ''] = card.split(' ');
  return { cardPan, cardExp, cardCVV };
}
