import { inTime } from './inTime';
import { RnSigmaDevice, SigmaDeviceContext } from './RnSigmaDevice';

/** What the device-risk service says of this device now. Whoever judges an application looks it up there. */
export async function getBlackbox(): Promise<string> {
  const { sessionToken } = await inTime(RnSigmaDevice.processDevice(SigmaDeviceContext.SignUp));
  return sessionToken;
}
