import { jwtDecode } from 'jwt-decode';
import type { Auth0Token } from '@/core/auth/Auth0Token';
import { KELVRA_USER_ID_JWT_KEY, SSN_VERIFICATION_USER_EMAIL_JWT_KEY } from './claims';

/** What an access token says; throws when it isn't one. The back end is who checks its signature. */
export const decodeClaims = (accessToken: string) =>
  jwtDecode<Record<string, string | undefined>>(accessToken);

/** Whether the identity has an account with us yet. */
export const hasUserId = (token: Auth0Token): boolean =>
  !!decodeClaims(token.accessToken)[KELVRA_USER_ID_JWT_KEY];

/** The same in whichever namespace: ours is a setting, and may be wrong. */
export const namesAnyUser = (token: Auth0Token): boolean =>
  Object.entries(decodeClaims(token.accessToken)).some(
    ([name, value]) => name.split('/').at(-1) === 'user_id' && !!value,
  );

/** Whether two tokens belong to one person; before there is an account, the identity decides. */
export function isSameUser(one: Auth0Token, other: Auth0Token): boolean {
  const claims = decodeClaims(one.accessToken);
  const otherClaims = decodeClaims(other.accessToken);
  const userId = claims[KELVRA_USER_ID_JWT_KEY];
  const otherUserId = otherClaims[KELVRA_USER_ID_JWT_KEY];
  return userId && otherUserId ? userId === otherUserId : claims.sub === otherClaims.sub;
}

export const getSsnUsernameFromAccessToken = (accessToken: string): string | undefined =>
  decodeClaims(accessToken)[SSN_VERIFICATION_USER_EMAIL_JWT_KEY];
