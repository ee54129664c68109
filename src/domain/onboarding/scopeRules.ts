import type { Auth0Token } from '@/core/auth/Auth0Token';
import { getSsnUsernameFromAccessToken } from '@/core/session/accessToken';
import { hasScope, SCOPES } from '@/core/session/claims';
import type { Session } from '@/core/session/types';

const makeHasScope = (scope: string) => (session: Session) => hasScope(scope, session.token.scope);

export const isAccountReady = makeHasScope(SCOPES.ACCOUNT_READY);
export const isMagicLinkStepUpRequired = makeHasScope(SCOPES.MAGIC_LINK_STEP_UP);
export const needsPasscodeSet = makeHasScope(SCOPES.SET_PASSCODE);
export const needsLoginWithPasscode = makeHasScope(SCOPES.LOGIN_WITH_PASSCODE);
export const needsVerifySSN = makeHasScope(SCOPES.VERIFY_LAST_FOUR_SSN);

export const canCallWhoAmI = (session: Session) =>
  isAccountReady(session) || makeHasScope(SCOPES.ONBOARDING)(session);

/** Everybody else signs in first: a code alone opens nobody's account, and a new number may have no user yet. */
export const canApply = (session: Session | undefined): boolean =>
  session?.userId !== undefined && canCallWhoAmI(session);

/** Whether the customer can prove who they are by the last digits of their tax id. */
export const hasSsnIdentity = (token: Auth0Token) =>
  !!getSsnUsernameFromAccessToken(token.accessToken);
