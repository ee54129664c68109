import { SSN_VERIFICATION_USER_EMAIL_JWT_KEY } from './claims';
import { decodeClaims } from './decodeClaims';

export const getSsnUsernameFromAccessToken = (accessToken: string): string | undefined =>
  decodeClaims(accessToken)[SSN_VERIFICATION_USER_EMAIL_JWT_KEY];
