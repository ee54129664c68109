import type { Customer } from '../../customers/Customer.ts';
import { perState } from '../../framework/perState.ts';
import { Tickets } from '../../framework/Tickets.ts';

const TOKEN_LIFE_MS = 30 * 60_000;

/** Whose pay a firm may send elsewhere, by the token that opens its pages. */
export const payrollTokensOf = perState(({ clock }) => new Tickets<Customer>(clock, TOKEN_LIFE_MS));
