import type { Customer } from '../../../customers/Customer.ts';
import { perCustomer } from '../../../framework/perState.ts';
import type { Entry } from './ledger.ts';

/** Each pocket's list that was read last, which a plain read gets again. */
export const keptLists = perCustomer(() => new Map<string, Entry[]>());

/** What comes from outside, such as wages, shows at once; what a command did, only in a list read anew. */
export const dropKeptLists = (customer: Customer) => keptLists(customer).clear();
