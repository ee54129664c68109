import type { Auth0Token } from '@/core/auth/types';
import { KELVRA_USER_ID_JWT_KEY } from './claims';
import { decodeClaims } from './decodeClaims';

/** Whether the identity has an account with us yet. */
export const hasUserId = (token: Auth0Token): boolean =>
  !!decodeClaims(token.accessToken)[KELVRA_USER_ID_JWT_KEY];
