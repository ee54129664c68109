/*
 * Renews a session by trading its refresh token for new tokens.
 */
import { config } from '@/core/settings/config';
import { serializeAuth0Token } from './Auth0Token';
import {
  AUTH0_REFRESH_GRANT_TYPE,
  type RefreshTokenBody,
  TOKEN_PATH,
  type TokenReply,
} from './endpoints';
import { AUTH_ADDRESS, postJson } from './postToAuth';

/** Rejects with an `Auth0SessionEndedError` when the token is refused, not merely unanswered. */
export async function refreshAuth0Token(refreshToken: string) {
  // Asks for the usual audience, whatever audience the sign-in had asked for.
  const body: RefreshTokenBody = {
    refresh_token: refreshToken,
    client_id: config.AUTH0_MOBILE_CLIENT_ID,
    grant_type: AUTH0_REFRESH_GRANT_TYPE,
    audience: config.AUTH0_AUDIENCE,
  };
  // The kind makes 'invalid_grant' or a blocked user mean that the session has ended, instead of a
  // wrong code or passcode.
  const reply = await postJson<TokenReply>(`${AUTH_ADDRESS}${TOKEN_PATH}`, body, {
    failureText: 'Failed to refresh auth token',
    kind: 'refresh token',
  });
  return serializeAuth0Token(reply);
}
