import { ONE_SEC_IN_MS, TWO_SEC_IN_MS } from '@/core/time/timeConstants';

/** What the back end needs to make a user name. */
export const GENERATE_USERNAME_DELAY_IN_MS = ONE_SEC_IN_MS;
/** What it needs to find all app users among the synced numbers. */
export const REFETCH_USER_CONTACTS_DELAY_IN_MS = TWO_SEC_IN_MS;
