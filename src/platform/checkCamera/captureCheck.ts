import { NativeModules } from 'react-native';
import type { CheckPhoto, CheckSide } from './CheckPhoto';

type MiSnapModule = { captureCheck(side: CheckSide): Promise<CheckPhoto> };

/** Only some builds have it. */
const findModule = (): MiSnapModule | null | undefined => NativeModules.MiSnapModule;

export const canCaptureCheck = (): boolean => Boolean(findModule());

/** Opens the camera for one side of a check; rejects when it closes without a photo. */
export async function captureCheck(side: CheckSide): Promise<CheckPhoto> {
  const module = findModule();
  if (!module) throw new Error('This build has no camera for checks');
  return module.captureCheck(side);
}
