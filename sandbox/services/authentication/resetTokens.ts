/*
 * Keeps the tokens for a passcode reset, one store for each sandbox state, and mails a link that
 * carries one. A mailed token is issued as not proven and lasts 15 minutes, or 900,000 ms.
 */
import { PASSCODE_RESET_LINK_PATH } from '../../../src/core/authUser/endpoints.ts';
import type { Customer } from '../../customers/Customer.ts';
import { perState } from '../../framework/perState.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { Tickets } from '../../framework/Tickets.ts';
import { sendLink } from '../mail/mail.ts';

const TOKEN_LIFE_MS = 15 * 60 * 1000;

type ResetToken = {
  customer: Customer;
  /** A link by e-mail only says who wants a new passcode; proof comes after it. */
  isProven: boolean;
};

/**
 * Tokens are found again only through the state they were issued in.
 */
export const resetTokensOf = perState(({ clock }) => new Tickets<ResetToken>(clock, TOKEN_LIFE_MS));

export const sendResetLink = (state: SandboxState, customer: Customer) =>
  sendLink(state, {
    to: customer.email ?? '',
    path: PASSCODE_RESET_LINK_PATH,
    query: { resetToken: resetTokensOf(state).issue({ customer, isProven: false }) },
  });
