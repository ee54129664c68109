import type { Logger } from '@/core/logger/baseLogger';
import { trackError } from '@/core/monitoring/monitoring';
import { namesAnyUser } from '@/core/session/accessToken';
import type { Session } from '@/core/session/types';
import type { EnrollmentsTrigger } from '../isUserOnboarding';
import { isAccountReady, isMagicLinkStepUpRequired, needsPasscodeSet } from '../scopeRules';

type Outcome =
  | 'onIsUnassociatedUser'
  | 'onMagicLinkStepUpRequired'
  | 'onIsAccountReady'
  | 'onIsPasscodeRequired'
  | 'onIsVerifyTaxIdRequired'
  | 'onIsOnboardingUser'
  | 'onIsSetPasscodeRequired';

type Options<Result> = Record<Outcome, () => Result> & {
  session: Session;
  logger: Pick<Logger, 'info' | 'error'>;
  triggerUserEnrollmentsQuery: EnrollmentsTrigger;
  /** Whether another service asked for access to the account, which only a finished one can give. */
  isInOauthFlow?: boolean;
  onIncompleteOnboardingOauthError?: () => Result;
};

/** Calls the one function that fits a session got by a one-time code alone. */
export async function handleUserStatusOTPLogin<Result>(
  options: Options<Result>,
): Promise<Awaited<Result>> {
  const { session, logger, isInOauthFlow, onIncompleteOnboardingOauthError } = options;
  if (!session.userId) {
    // The scope doesn't tell: a newcomer's first token may have an account's.
    if (!namesAnyUser(session.token)) return await options.onIsUnassociatedUser();
    const message = 'The token of a customer names no user: is CLAIM_NAMESPACE right?';
    trackError(message, '', 'custom');
    throw new Error(message);
  }
  if (isMagicLinkStepUpRequired(session)) return await options.onMagicLinkStepUpRequired();
  if (isAccountReady(session)) return await options.onIsAccountReady();
  if (session.passcodeUserEmail) return await options.onIsPasscodeRequired();
  if (isInOauthFlow && onIncompleteOnboardingOauthError) {
    logger.info(
      'HandleUserStatus - In OAuth flow without passcodeUserEmail, redirecting to incomplete onboarding oauth error page.',
    );
    return await onIncompleteOnboardingOauthError();
  }
  if (session.ssnVerificationUserEmail) return await options.onIsVerifyTaxIdRequired();

  const { enrollments } = await options
    .triggerUserEnrollmentsQuery({ userId: session.userId })
    .unwrap();
  const held = Object.keys(enrollments ?? {});
  if (held.length === 0) return await options.onIsOnboardingUser();
  if (!needsPasscodeSet(session)) {
    logger.error(
      'User has an unexpected combination of non-wallet enrollments with no second factor. Defaulting to set passcode.',
      { enrollments: held.join(','), scopes: session.token.scope },
    );
  }
  return await options.onIsSetPasscodeRequired();
}
