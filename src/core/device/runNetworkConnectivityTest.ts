import { logger } from '@/core/analytics/logger';
import { getNetworkState } from '@/platform/network/networkState';

/** Notes how the device was connected when a request failed. */
export async function runNetworkConnectivityTest(): Promise<void> {
  try {
    const networkState = await getNetworkState();
    logger.info('Network connectivity test completed', { networkState });
  } catch (error) {
    logger.warn('Unable to run network connectivity test', { error });
  }
}
