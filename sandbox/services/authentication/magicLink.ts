/*
 * Confirms a sign-in through a link sent by e-mail. Starting issues a token tied to the caller's
 * grant and mails it; completing takes the token back from that same grant, spends it and records
 * the proof there for later tokens.
 */
import { MAGIC_LINK_PATH } from '../../../src/domain/authUser/endpoints.ts';
import { typeError } from '../../framework/ApiError.ts';
import { perState } from '../../framework/perState.ts';
import { Tickets } from '../../framework/Tickets.ts';
import type { Grant } from '../identity/grants.ts';
import { sendLink } from '../mail/mail.ts';
import { authenticationCommand } from './authenticationCommand.ts';
import { maskEmail } from './user.ts';

const LINK_LIFE_MS = 15 * 60 * 1000;

/** Each link confirms the one sign-in that asked for it, so it's of no use to whoever else reads it. */
const linksOf = perState(({ clock }) => new Tickets<Grant>(clock, LINK_LIFE_MS));

export const startMagicLink = authenticationCommand(
  'START_MAGIC_LINK_STEP_UP',
  ({ state, customer, grant }) => {
    if (!customer.email) throw typeError(400, 'NO_EMAIL');
    const token = linksOf(state).issue(grant);
    sendLink(state, { to: customer.email, path: MAGIC_LINK_PATH, query: { token } });
    return { email: maskEmail(customer.email) };
  },
);

export const completeMagicLink = authenticationCommand(
  'COMPLETE_MAGIC_LINK_STEP_UP',
  ({ state, grant, body }) => {
    // Grants are compared by identity, so a second sign-in of the same customer is refused too. An
    // unknown or expired token fails the same comparison.
    if (linksOf(state).read(body.token) !== grant) throw typeError(400, 'LINK_INVALID');
    linksOf(state).spend(body.token);
    grant.newProof = 'magic link';
  },
);
