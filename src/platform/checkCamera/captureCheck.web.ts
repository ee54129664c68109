import { isWeb } from '@/platform/os';
import type { CheckPhoto, CheckSide } from './CheckPhoto';

/** Only a browser that plays a phone plays its camera, which always has a good check before it. */
export const canCaptureCheck = (): boolean => !isWeb();

export async function captureCheck(side: CheckSide): Promise<CheckPhoto> {
  const { checkDepositMocks } = await import('./checkDepositMocks');
  const { frontCheckAcceptable, backCheckAcceptable } = checkDepositMocks;
  return { image: side === 'front' ? frontCheckAcceptable : backCheckAcceptable, warnings: [] };
}
