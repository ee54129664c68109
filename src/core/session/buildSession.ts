import type { Auth0Token } from '@/core/auth/Auth0Token';
import type { Enrollments } from '@/core/enrollments/Enrollments';
import { withAccounts } from '@/core/enrollments/enrollmentRules';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import { decodeClaims } from './accessToken';
import {
  hasScope,
  KELVRA_USER_ID_JWT_KEY,
  PASSCODE_LOGIN_ENCRYPTION_JWT_KEY,
  PASSCODE_USER_EMAIL_JWT_KEY,
  SCOPES,
  SSN_VERIFICATION_USER_EMAIL_JWT_KEY,
  USER_LEGACY_ENROLLMENTS,
  USER_LEGACY_ENROLLMENTS_DISPLAY_STATUS,
} from './claims';
import { sessionLogger as logger } from './sessionLogger';
import type { Session } from './types';

/** Reads a token's claims into a session; throws when the access token can't be decoded. */
export function buildSession(token: Auth0Token, refreshToken: string | undefined): Session {
  const createdTime = Date.now();
  const claims = decodeClaims(token.accessToken);
  const enrollments = parseClaim<Enrollments>(
    claims[USER_LEGACY_ENROLLMENTS],
    'Unable to decode enrollments from token',
  );
  return {
    createdTime,
    enrollments: enrollments && withAccounts(enrollments),
    enrollmentsDisplay: parseClaim(
      claims[USER_LEGACY_ENROLLMENTS_DISPLAY_STATUS],
      'Unable to decode display status from token',
    ),
    expirationTime: createdTime + token.expiresIn * ONE_SEC_IN_MS,
    isStepUpToken: hasScope(SCOPES.ELEVATED, token.scope),
    passcodeLoginEncryptionKey: claims[PASSCODE_LOGIN_ENCRYPTION_JWT_KEY],
    passcodeUserEmail: claims[PASSCODE_USER_EMAIL_JWT_KEY],
    refreshToken,
    ssnVerificationUserEmail: claims[SSN_VERIFICATION_USER_EMAIL_JWT_KEY],
    token,
    userId: claims[KELVRA_USER_ID_JWT_KEY],
  };
}

function parseClaim<T>(text: string | undefined, failureText: string): T | undefined {
  if (text === undefined) return undefined;
  try {
    return JSON.parse(text) ?? undefined;
  } catch (error) {
    logger.error(failureText, { error });
    return undefined;
  }
}
