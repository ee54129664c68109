import { isWeb } from '@/platform/os';
import type { CheckPhoto, CheckSide } from './CheckPhoto';

/** Only a browser that plays a phone plays its camera, which always has a good check before it. */
export async function captureCheck(side: CheckSide): Promise<CheckPhoto> {
  if (isWeb()) throw new Error('Browsers have no camera for checks');
  const { checkDepositMocks } = await import('./checkDepositMocks');
  const { frontCheckAcceptable, backCheckAcceptable } = checkDepositMocks;
  return { image: side === 'front' ? frontCheckAcceptable : backCheckAcceptable, warnings: [] };
}
