import { customerLeft } from '@/core/store/customerLeft';
import { vantuStore } from '@/core/store/vantuStore';
import { sessionLogger as logger } from './sessionLogger';
import { nextSessionVersion } from './sessionVersion';
import { removeStoredSession } from './storedSession';

/** Signs the customer out here, whatever state the session or the network is in. */
export async function clearSession(): Promise<void> {
  nextSessionVersion();
  vantuStore.store.dispatch(customerLeft());
  await removeStoredSession();
  logger.info('Session cleared');
}
