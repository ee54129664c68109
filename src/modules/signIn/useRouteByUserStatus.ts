/*
 * Leads a customer with a fresh session to the next screen. The returned function gives
 * `handleUserStatus` the session, the lazy queries and a callback for each outcome. Those
 * callbacks open the account, put the next step in place of the current screen, or go back to the
 * welcome screen with an error. The proof named in `done` guards against asking for the same thing
 * twice.
 */
import { useLazyGetUserEnrollmentsQuery } from '@/core/enrollments/enrollmentQueries';
import { followLink } from '@/core/links/linkRouter';
import type { Logger } from '@/core/logger/baseLogger';
import {
  selectOnboardingState,
  selectPartner,
  selectProductIntent,
} from '@/core/onboarding/onboardingSelectors';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { useLazyGetProfileUserOnboardingQuery } from '@/core/profile/profileQueries';
import type { Session } from '@/core/session/types';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppDispatch, useAppSelector, useLazySelector } from '@/core/store/hooks';
import { showErrorModal } from '@/core/store/slices/appSlice';
import { linkToLoanOrder } from '@/domain/links/loanOrderLinks';
import { handleUserStatus } from '@/domain/onboarding/handleUserStatus';
import { useHandleOnboardUser } from '@/domain/onboarding/signUp/useHandleOnboardUser';
import { useOpenFoundAccount } from '@/domain/onboarding/signUp/useOpenFoundAccount';
import { useLazyGetOnboardingWhoAmIQuery } from '@/domain/onboarding/whoAmIApi';
import { useSignInNavigation } from './useSignInNavigation';

/**
 * The first three each match a step that may be asked for below. 'link opened' matches none, so
 * after it a passcode or the tax ID can still be required.
 */
export type Proof = 'passcode set' | 'tax id verified' | 'passcode entered' | 'link opened';

interface Options {
  logger: Logger;
  /** What the customer has just done; being asked for it again would lead in a circle. */
  done: Proof;
  /** The customer wanted a new account. */
  wasSigningUp?: boolean;
  /** For what the app is to know before it opens. */
  onAccountReady?: () => void;
}

/** Leads a customer who has given a second proof of identity to where their account stands. */
export function useRouteByUserStatus(options: Options) {
  const { logger, done, wasSigningUp = false, onAccountReady } = options;
  // What was just proven needn't be proven again on the way back.
  const { replace, popTo } = useSignInNavigation();
  const { signIn } = useSessionManager();
  const openFoundAccount = useOpenFoundAccount();
  const dispatch = useAppDispatch();
  const isPartnerDDAFlow = useAppSelector(selectPartner) !== undefined;
  const skipApplicationChecks = useAppSelector(selectProductIntent) === PRODUCT_TYPES.TAMLO;
  const [triggerWhoAmIQuery] = useLazyGetOnboardingWhoAmIQuery();
  const [triggerGetProfileUserOnboarding] = useLazyGetProfileUserOnboardingQuery();
  const [triggerUserEnrollmentsQuery] = useLazyGetUserEnrollmentsQuery();
  const { handleOnboardUser } = useHandleOnboardUser();
  const getOnboarding = useLazySelector(selectOnboardingState);

  /** Who came for a loan goes on with it in the app. */
  const openAccount = async () => {
    // A loan order changes both branches that follow: someone who was signing up but has an order
    // skips `openFoundAccount`, is signed in, and is then taken to the order. Without an order,
    // `openFoundAccount` is the whole of it for them.
    const order = linkToLoanOrder(getOnboarding());
    onAccountReady?.();
    if (wasSigningUp && !order) {
      await openFoundAccount();
      return;
    }
    await signIn();
    // Followed only once `signIn` has resolved, because the order is continued inside the app.
    if (order) followLink(order);
  };

  return async (session: Session): Promise<void> => {
    // For a status that has no way forward from here, such as a demand for the proof just given.
    // The log gets the token's scope, not the token.
    const startOver = () => {
      logger.error('Unexpected user scope in token for existing account flow', {
        token: session.token.scope,
      });
      dispatch(showErrorModal());
      popTo('Welcome');
    };
    // Chooses the callback when the status is handled, without running it. With `done` as
    // 'passcode set', a demand to set a passcode gets `startOver`, while a demand for the tax ID
    // still gets its own `replace`.
    const unless = (step: Proof, goOn: () => void) => (done === step ? startOver : goOn);

    await handleUserStatus<unknown>({
      session,
      logger,
      triggerWhoAmIQuery,
      triggerGetProfileUserOnboarding,
      triggerUserEnrollmentsQuery,
      isPartnerDDAFlow,
      skipApplicationChecks,
      onIsAccountReady: openAccount,
      // Not wrapped in `unless`, since this outcome asks for no proof and so can't lead in a
      // circle.
      onIsLegacyLoanUser: () => replace('LegacyLoanUser'),
      onIsOnboardingUser: handleOnboardUser,
      onIsPasscodeRequired: unless('passcode entered', () => replace('LoginWithPasscode')),
      onIsSetPasscodeRequired: unless('passcode set', () =>
        replace('SetPasscode', { inAccountRecovery: wasSigningUp }),
      ),
      onIsVerifyTaxIdRequired: unless('tax id verified', () =>
        replace('VerifyTaxId', { userId: session.userId ?? '' }),
      ),
      onIsUnassociatedUser: startOver,
      onIsOnboardingWithExistingPasscodeAuthProfile: startOver,
      onIsOnboardingWithExistingNonPasscodeAuthProfile: startOver,
      onMagicLinkStepUpRequired: startOver,
    });
  };
}
