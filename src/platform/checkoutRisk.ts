import { NativeModules } from 'react-native';
import { inTime } from './inTime';

type CheckoutRiskModule = { riskPublishData: () => Promise<string> };

/**
 * Tells the service that checks card payments about the device, and gives the id under which it knows it.
 * Rejects where that fails; gives nothing in a build without the service.
 */
export async function publishRiskData(): Promise<string | undefined> {
  const module: CheckoutRiskModule | undefined = NativeModules.CheckoutRiskModule;
  return module && inTime(module.riskPublishData());
}
