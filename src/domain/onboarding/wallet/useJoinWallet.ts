import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { useAnalyticsTrack } from '@/core/analytics/useAnalyticsTrack';
import { forgetProductToCome } from '@/core/enrollments/productsToCome';
import { usePollForEnrollment } from '@/core/enrollments/usePollForEnrollment';
import { ApplicationStatus } from '@/core/onboarding/OnboardingApplication';
import { selectApplicationId, selectTamloEntryPoint } from '@/core/onboarding/onboardingSelectors';
import { PRODUCT_TYPES } from '@/core/products/productTypes';
import { hasScope, SCOPES } from '@/core/session/claims';
import { getSession } from '@/core/session/getSession';
import { refreshSessionWithPredicate } from '@/core/session/refreshSessionWithPredicate';
import type { Session } from '@/core/session/types';
import { useSessionManager } from '@/core/signIn/SessionManager';
import { useAppStore, useLazySelector } from '@/core/store/hooks';
import { selectSessionUserId } from '@/core/store/slices/sessionSlice';
import { selectTamloEcomCREWLINECrossSellMode } from '@/domain/wallet/tamloSlice';
import type { Applicant } from '../answers/useSaveApplicant';
import { readWalletDecision } from '../arrivals';
import { CHECKOUT_CHANNEL, ORGANIC_CHANNEL } from '../endpoints';
import { GeneralSessionError } from '../onboardingErrors';
import { isAccountReady, needsPasscodeSet } from '../scopeRules';
import { startCompletionTimers } from './completionTimers';
import { useSubmitWalletApplication } from './useSubmitWalletApplication';
import { WalletOnboardingEnhancedLogger as logger } from './WalletOnboardingEnhancedLogger';

type Options = { passcodeScreen: string; isThroughHalden?: boolean };

/**
 * Gives a function that applies for the wallet, and leads on by what is decided: to the passcode, or to
 * the page that tells of a refusal or a review. Nobody applies twice: whoever did, today or before, goes on
 * with what became of that.
 */
export function useJoinWallet({ passcodeScreen, isThroughHalden }: Options) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const getEntryPoint = useLazySelector(selectTamloEntryPoint);
  const getApplicationId = useLazySelector(selectApplicationId);
  const getIsCrewline = useLazySelector(selectTamloEcomCREWLINECrossSellMode);
  const submitWalletApplication = useSubmitWalletApplication();
  const awaitWallet = usePollForEnrollment({ enrollment: PRODUCT_TYPES.TAMLO, logger });
  const { signIn } = useSessionManager();
  const track = useAnalyticsTrack();
  const store = useAppStore();
  const decision = useRef<string>(undefined);
  const open = (screen: string) => navigation.navigate('OnboardingWalletStack', { screen });

  return async (applicant: Applicant = {}): Promise<void> => {
    const isInCheckout = getEntryPoint() === 'ecom';
    if (isInCheckout) startCompletionTimers();
    decision.current ??=
      (await readWalletDecision(store, isInCheckout ? getApplicationId() : undefined)) ??
      (await submitWalletApplication({
        ...applicant,
        channel: isInCheckout ? CHECKOUT_CHANNEL : ORGANIC_CHANNEL,
        shouldUpdatePII: true,
        isThroughHalden,
      }));
    const isApproved = decision.current === ApplicationStatus.WalletApproved;
    if (isInCheckout) void track('EcomTamloApply', { status: isApproved ? 'success' : 'fail' });
    if (DECLINED.includes(decision.current)) {
      const userId = selectSessionUserId(store.getState());
      if (userId) await forgetProductToCome(userId, PRODUCT_TYPES.TAMLO);
      navigation.navigate(isInCheckout ? 'WalletEcomDeniedScreen' : 'TamloDeniedScreen');
      return;
    }
    if (!isApproved) {
      decision.current = undefined;
      open('WalletInReviewScreen');
      return;
    }
    const session = await awaitAccount();
    if (!isAccountReady(session)) {
      open(needsPasscodeSet(session) ? passcodeScreen : 'WalletOnboardingEnterPasscodeScreen');
      return;
    }
    await awaitWallet();
    if (!isInCheckout) return signIn();
    // The partner still waits to hear of whoever had an account, too.
    open(getIsCrewline() ? 'CrewlineUserScreen' : 'WalletDetermineOnboardedUserState');
  };
}

const DECLINED: string[] = ['DENIED', ApplicationStatus.Denied];

const READY_SCOPES = [SCOPES.SET_PASSCODE, SCOPES.LOGIN_WITH_PASSCODE, SCOPES.ACCOUNT_READY];

/** The new account shows in the customer's token a little after the approval. */
async function awaitAccount(): Promise<Session> {
  const session = await getSession();
  const renewed =
    session &&
    (await refreshSessionWithPredicate(session, 20, (token) =>
      READY_SCOPES.some((scope) => hasScope(scope, token.scope)),
    ));
  if (!renewed) {
    logger.error('Failed to get session after application approved.');
    throw new GeneralSessionError('No session after the wallet was approved');
  }
  return renewed;
}
