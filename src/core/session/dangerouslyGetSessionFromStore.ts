import { vantuStore } from '@/core/store/vantuStore';
import type { Session } from './types';

/** The session as held: maybe expired, and absent while the stored one hasn't been read. */
export const dangerouslyGetSessionFromStore = (): Session | undefined =>
  vantuStore.store.getState().session.session;
