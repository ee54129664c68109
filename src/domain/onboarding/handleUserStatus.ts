/*
 * Sorts a session into one outcome and runs the caller's callback of that name. The order of the
 * checks carries the meaning: a missing user id first, then the proofs of identity still owed,
 * then what enrollments and the onboarding queries say, and only near the end whether the token is
 * ready. A query that rejects makes the whole call reject, and no callback runs. A session refresh
 * takes a shorter path that sends no query and knows three endings.
 */
import type { Enrollments } from '@/core/enrollments/Enrollments';
import { holdsOnly, isExistingUser } from '@/core/enrollments/enrollmentRules';
import type { Logger } from '@/core/logger/baseLogger';
import type { Session } from '@/core/session/types';
import {
  type EnrollmentsTrigger,
  isUserOnboarding,
  type ProfileTrigger,
  type WhoAmITrigger,
} from './isUserOnboarding';
import {
  canCallWhoAmI,
  isAccountReady,
  isMagicLinkStepUpRequired,
  needsLoginWithPasscode,
  needsPasscodeSet,
  needsVerifySSN,
} from './scopeRules';

/**
 * Each member is also a key of the options given to handleUserStatus, so a name added here obliges
 * every caller to supply a function for it.
 */
type Outcome =
  | 'onIsAccountReady'
  | 'onIsPasscodeRequired'
  | 'onIsSetPasscodeRequired'
  | 'onIsVerifyTaxIdRequired'
  | 'onIsOnboardingUser'
  | 'onIsLegacyLoanUser'
  | 'onIsUnassociatedUser'
  | 'onIsOnboardingWithExistingPasscodeAuthProfile'
  | 'onIsOnboardingWithExistingNonPasscodeAuthProfile'
  | 'onMagicLinkStepUpRequired';

type Situation = {
  session: Session;
  logger: Pick<Logger, 'debug'>;
  triggerWhoAmIQuery: WhoAmITrigger;
  triggerGetProfileUserOnboarding: ProfileTrigger;
  triggerUserEnrollmentsQuery: EnrollmentsTrigger;
  isPartnerDDAFlow?: boolean;
  /** For a product whose own flow asks for what is still missing. */
  skipApplicationChecks?: boolean;
};

/** Calls the one function that fits a session got by a second proof of identity. */
export const handleUserStatus = async <Result>(
  options: Situation & Record<Outcome, () => Result>,
): Promise<Awaited<Result>> => await options[await outcomeOf(options)]();

async function outcomeOf(situation: Situation): Promise<Outcome> {
  const { session, skipApplicationChecks, triggerUserEnrollmentsQuery, logger } = situation;
  // Comes first because the onboarding query further down is made with this id.
  if (!session.userId) return 'onIsUnassociatedUser';
  if (isMagicLinkStepUpRequired(session)) return 'onMagicLinkStepUpRequired';
  // A ready account owes neither proof, but it isn't finished here: it may still turn out to be a
  // loan-only or an onboarding customer below.
  if (!isAccountReady(session)) {
    if (needsLoginWithPasscode(session)) return 'onIsPasscodeRequired';
    if (needsVerifySSN(session)) return 'onIsVerifyTaxIdRequired';
  }

  // With the checks skipped no request is made, so only what the session already holds counts, and
  // that may be undefined.
  const enrollments = skipApplicationChecks
    ? session.enrollments
    : await getEnrollments({
        session,
        triggerGetUserEnrollmentsQuery: triggerUserEnrollmentsQuery,
        logger,
      });
  // The app would be empty for them, whatever they came for.
  if (holdsOnly(['vantu_legacy_loan'], enrollments)) return 'onIsLegacyLoanUser';
  // Stands before the readiness check, so a ready session with onboarding left is sent there and
  // not home.
  if (!skipApplicationChecks && (await isStillOnboarding(situation, enrollments))) {
    return 'onIsOnboardingUser';
  }

  if (isAccountReady(session)) return 'onIsAccountReady';
  if (needsPasscodeSet(session)) return 'onIsSetPasscodeRequired';
  // When the checks were skipped, nobody has asked whether onboarding is done, so a token that can
  // call who-am-I is enough to send the customer there.
  if (skipApplicationChecks && canCallWhoAmI(session)) return 'onIsOnboardingUser';
  // A known customer whose token opens nothing but onboarding.
  return session.passcodeUserEmail
    ? 'onIsOnboardingWithExistingPasscodeAuthProfile'
    : 'onIsOnboardingWithExistingNonPasscodeAuthProfile';
}

/**
 * The cheap conditions stand first, so no query goes out for a token that can't make it or a
 * customer who already has a use for home. Someone who holds only 'crewline' is asked about, and
 * so is everyone in the partner flow.
 */
const isStillOnboarding = async (situation: Situation, enrollments: Enrollments = {}) =>
  canCallWhoAmI(situation.session) &&
  (situation.isPartnerDDAFlow || !hasUseForHome(enrollments)) &&
  isUserOnboarding({
    ...situation,
    userId: situation.session.userId ?? '',
    scope: situation.session.token.scope,
    enrollments,
  });

/** Members of a workplace join the wallet before they see anything there. */
const hasUseForHome = (enrollments: Enrollments) =>
  isExistingUser(enrollments) && !holdsOnly(['crewline'], enrollments);

type EnrollmentsOptions = {
  session: Session;
  triggerGetUserEnrollmentsQuery: EnrollmentsTrigger;
  logger: Pick<Logger, 'debug'>;
  skip?: boolean;
  /** Asks the back end also when the session knows the enrollments. */
  forceFetch?: boolean;
};

export async function getEnrollments({
  session,
  triggerGetUserEnrollmentsQuery,
  logger,
  skip,
  forceFetch,
}: EnrollmentsOptions): Promise<Enrollments | undefined> {
  if (skip) return undefined;
  // An empty enrollments object counts as known too; only a missing one, or forceFetch, leads to
  // the request.
  if (session.enrollments && !forceFetch) return session.enrollments;
  if (!session.userId) {
    logger.debug('User is unassociated, no enrollments returned');
    return undefined;
  }
  // A failed request rejects here and is left to the caller, so undefined never stands for an
  // error.
  const reply = await triggerGetUserEnrollmentsQuery({ userId: session.userId }).unwrap();
  return reply.enrollments;
}

type RefreshOptions<Result> = {
  session: Session;
  onIsAccountReady: () => Result;
  onIsUnassociatedUser: () => Result;
  onRefreshReceivedUnexpectedAccessToken: () => Result;
};

export async function handleUserStatusOnSessionRefresh<Result>({
  session,
  onIsAccountReady,
  onIsUnassociatedUser,
  onRefreshReceivedUnexpectedAccessToken,
}: RefreshOptions<Result>): Promise<Awaited<Result>> {
  if (!session.userId) return await onIsUnassociatedUser();
  // No step-up is offered on this path: a session with a user id that isn't ready goes to the
  // unexpected-token callback, whatever it lacks.
  if (isAccountReady(session)) return await onIsAccountReady();
  return await onRefreshReceivedUnexpectedAccessToken();
}
