/*
 * Puts the sign-in routes at two addresses: one starts codes, gives tokens and revokes them, the
 * other only gives tokens. Both use the same token route, so every grant type is understood at
 * either address.
 */
import { STAND_IN_PATHS } from '../../../src/core/api/constants/standInPaths.ts';
import {
  PASSWORDLESS_START_PATH,
  type PasswordlessStartBody,
} from '../../../src/core/auth/endpoints.ts';
import { openPost } from '../../framework/route.ts';
import type { Service } from '../../framework/service.ts';
import { customerByContact } from './customerByContact.ts';
import { sendCode } from './signInCodes.ts';
import { revokeRoute, tokenRoute } from './tokenRoute.ts';

const startCode = openPost<PasswordlessStartBody>(PASSWORDLESS_START_PATH, ({ state, body }) => {
  const contact = body.connection === 'sms' ? body.phone_number : body.email;
  // A contact that nobody holds gets an identity here, so it is answered like a known one.
  sendCode(customerByContact(state, contact));
});

export const identity: Service = {
  at: STAND_IN_PATHS.AUTH,
  routes: [startCode, tokenRoute, revokeRoute],
};

/** The app sends passcodes and last four digits to an address of their own. */
export const passcodeIdentity: Service = { at: STAND_IN_PATHS.AUTH_LOGIN, routes: [tokenRoute] };
