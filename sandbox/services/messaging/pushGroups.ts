import { perCustomer } from '../../framework/perState.ts';

/** Everybody is in all groups that get push messages, until they leave one. */
export const groupsLeftBy = perCustomer(() => new Set<string>());
