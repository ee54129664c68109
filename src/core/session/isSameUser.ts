import type { Auth0Token } from '@/core/auth/types';
import { KELVRA_USER_ID_JWT_KEY } from './claims';
import { decodeClaims } from './decodeClaims';

/** Whether two tokens belong to one person; before there is an account, the identity decides. */
export function isSameUser(one: Auth0Token, other: Auth0Token): boolean {
  const claims = decodeClaims(one.accessToken);
  const otherClaims = decodeClaims(other.accessToken);
  const userId = claims[KELVRA_USER_ID_JWT_KEY];
  const otherUserId = otherClaims[KELVRA_USER_ID_JWT_KEY];
  return userId && otherUserId ? userId === otherUserId : claims.sub === otherClaims.sub;
}
