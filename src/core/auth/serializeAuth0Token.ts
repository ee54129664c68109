import type { TokenReply } from './endpoints';
import type { Auth0Token } from './types';

/**
 * Fields that the reply lacks become undefined. `expiresIn` stays a duration, not a point in time.
 */
export const serializeAuth0Token = (reply: TokenReply): Auth0Token => ({
  accessToken: reply.access_token,
  expiresIn: reply.expires_in,
  refreshToken: reply.refresh_token,
  tokenType: reply.token_type,
  scope: reply.scope,
  idToken: reply.id_token,
});
