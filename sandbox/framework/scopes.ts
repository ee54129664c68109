import { SCOPES } from '../../src/core/session/claims.ts';
import type { Grant } from '../services/identity/grants.ts';
import { typeError } from './ApiError.ts';

/** Somebody who applies for something, and may have no passcode yet. */
const APPLYING: string[] = [SCOPES.ONBOARDING, SCOPES.SET_PASSCODE];
/** Somebody who has given a code, and is asked for more. */
const PROVING: string[] = [
  SCOPES.LOGIN_WITH_PASSCODE,
  SCOPES.VERIFY_LAST_FOUR_SSN,
  SCOPES.MAGIC_LINK_STEP_UP,
];

/** What is served before the account is open to its owner. Everything else takes the scope of who is signed in all the way. */
const SERVED_BEFORE: { scopes: string[]; paths: string[]; commands?: string[] }[] = [
  {
    scopes: [...PROVING, ...APPLYING],
    paths: [
      '/zarrow/profile/user/limited',
      '/zarrow/profile/user/feature-flags/limited',
      '/zarrow/banking/users/:userId/features/limited',
    ],
  },
  {
    scopes: PROVING,
    paths: ['/zarrow/authentication/command'],
    commands: [
      'START_MAGIC_LINK_STEP_UP',
      'COMPLETE_MAGIC_LINK_STEP_UP',
      'DISASSOCIATE_PHONE_NUMBER',
    ],
  },
  {
    scopes: APPLYING,
    paths: [
      '/zarrow/authentication/*',
      '/zarrow/onboarding/*',
      '/zarrow/profile/command',
      '/zarrow/profile/user/onboarding{/*}?',
      '/zarrow/profile/user/open/*',
      '/zarrow/profile/user{/v2}?/enrollments',
      '/zarrow/termsandconditions/*',
      '/halden/tamlo/onboarding/*',
      '/halden/:product/v1/applications{/*}?',
      '/vault/onboarding/command',
      '/vault/:product/v1/applications/*',
    ],
  },
];

const servedBefore = SERVED_BEFORE.map(({ paths, ...rest }) => ({
  ...rest,
  patterns: paths.map((pathname) => new URLPattern({ pathname })),
}));

/** Refuses who hasn't come far enough for a path, or for its command. */
export function requireScope(grant: Grant, scopes: string[], pathname: string, command: unknown) {
  const hasAny = (wanted: string[]) => wanted.some((scope) => scopes.includes(scope));
  // Who has yet to choose a passcode has nothing more to prove, and may have left the page on which the account was opened.
  if (hasAny([SCOPES.ACCOUNT_READY, SCOPES.SET_PASSCODE])) return;
  // Whoever had nothing that a stranger could get at goes on in the account that they open.
  if (grant.isSignUp && hasAny(APPLYING)) return;
  const isServed = servedBefore.some(
    (served) =>
      hasAny(served.scopes) &&
      served.patterns.some((pattern) => pattern.test({ pathname })) &&
      (served.commands?.some((name) => name === command) ?? true),
  );
  if (!isServed) throw typeError(403, 'SCOPE_MISSING');
}
