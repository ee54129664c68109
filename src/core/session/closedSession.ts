import type { Session } from './types';

/**
 * What is left of a session while the passcode is asked for: whose it is and what they have, so that the page can stay
 * as it is, and nothing that opens the account.
 */
export const withoutTokens = (session: Session): Session => ({
  createdTime: session.createdTime,
  enrollments: session.enrollments,
  enrollmentsDisplay: session.enrollmentsDisplay,
  expirationTime: session.createdTime,
  isClosed: true,
  isStepUpToken: false,
  passcodeUserEmail: session.passcodeUserEmail,
  token: { accessToken: '', expiresIn: 0, tokenType: '', scope: session.token.scope },
  userId: session.userId,
});

export const isClosed = (session: Session | undefined): boolean => session?.isClosed === true;
