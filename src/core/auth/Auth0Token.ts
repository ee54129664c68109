import type { TokenReply } from './endpoints';

/** A token reply in the app's words. */
export type Auth0Token = {
  accessToken: string;
  /** Seconds. */
  expiresIn: number;
  refreshToken?: string;
  tokenType: string;
  /** Names separated by single blanks. */
  scope?: string;
  idToken?: string;
};

export const serializeAuth0Token = (reply: TokenReply): Auth0Token => ({
  accessToken: reply.access_token,
  expiresIn: reply.expires_in,
  refreshToken: reply.refresh_token,
  tokenType: reply.token_type,
  scope: reply.scope,
  idToken: reply.id_token,
});
