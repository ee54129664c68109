import type { Auth0Token } from '@/core/auth/Auth0Token';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

/** A token as the identity provider issues it, for tests; nobody checks its signature. */
export const fakeToken = (
  claims: Record<string, string>,
  token: Partial<Auth0Token> = {},
): Auth0Token => ({
  accessToken: `${encode({ alg: 'none' })}.${encode({ sub: 'identity-1', ...claims })}.signature`,
  expiresIn: 3600,
  tokenType: 'Bearer',
  scope: 'vantu',
  ...token,
});
