import { getLaunchArgument } from '@/core/settings/launchArguments';
import { selectSessionCount } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { sessionLogger as logger } from './sessionLogger';

/** How many times the customer has used the app; tests may say so themselves. */
export function getSessionCount(): number {
  try {
    const mocked = Number(getLaunchArgument('mockUserSessionCount'));
    return mocked || selectSessionCount(vantuStore.store.getState());
  } catch (error) {
    logger.error('Failed to retrieve session count', { error });
    return 0;
  }
}
