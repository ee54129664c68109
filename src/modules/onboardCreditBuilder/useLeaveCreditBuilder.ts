/*
 * Takes the customer out of the application. Someone signed in has the onboarding state cleared
 * and lands on the page that fits the host they came from; anyone else goes through
 * `exitOnboarding`, where the host plays no part.
 */
import { useNavigation } from '@react-navigation/native';
import { DISCOVER_LANDING, HOME_LANDING, type Landing, landOn } from '@/core/navigation/landOn';
import { clearOnboardingState } from '@/core/onboarding/onboardingSlice';
import { selectSignInStatus } from '@/core/signIn/signInStatusSlice';
import { useAppDispatch, useLazySelector } from '@/core/store/hooks';
import { CB_TABS } from '@/domain/creditBuilder/creditBuilderConstants';
import type { CreditBuilderHost } from '@/domain/creditBuilder/onboarding/creditBuilderApplication';
import { useExitOnboarding } from '@/domain/onboarding/useExitOnboarding';

/**
 * Also where `useAcceptCreditBuilder` lands after opening the account, so a change here moves
 * both.
 */
export const CREDIT_BUILDER_LANDING: Landing = {
  name: 'Landing',
  params: {
    screen: 'HomeTab',
    params: { screen: 'CreditBuilder', params: { focusOnTab: CB_TABS.creditBuilder } },
  },
};

/**
 * The `Record` makes the compiler ask for a landing for each host, so a new one can't be
 * forgotten.
 */
const LANDINGS: Record<CreditBuilderHost, Landing> = {
  HomeTab: HOME_LANDING,
  CreditInsights: CREDIT_BUILDER_LANDING,
  Discover: DISCOVER_LANDING,
};

/** Gives the way out: back to where the customer came from. Who is just signing up leaves all of that. */
export function useLeaveCreditBuilder() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const getSignInStatus = useLazySelector(selectSignInStatus);
  const { exitOnboarding } = useExitOnboarding();
  // The default covers a host that no page was told, as when `findHost` gives undefined.
  return (hostScreen: CreditBuilderHost = 'HomeTab') => {
    if (getSignInStatus() !== 'signedIn') return exitOnboarding();
    dispatch(clearOnboardingState());
    landOn(navigation, LANDINGS[hostScreen]);
  };
}
