import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import { useAsyncLoader } from '@/core/loader/useAsyncLoader';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { useLazySelector } from '@/core/store/hooks';
import { useAwaitQuickDecision } from '@/domain/onboarding/decisions';
import { useAskForNewTerms, useTellExpiry } from '@/domain/onboarding/submission/newTerms';
import { useRenewRequiredTerms } from './checkingTerms';
import { crossSellBankingLogger as logger } from './crossSellLogger';
import {
  type CrossSellScreen,
  handleApplicationStatus,
  handleKnownCustomerStatus,
} from './decisionRoutes';
import { selectCrossSellEntryPoint } from './entryPoint';
import { useOnCrossSellComplete } from './useOnCrossSellComplete';

/** Gives a function that shows what has become of an application, in place of the step it was sent by. */
export function useOpenOutcome() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const askForNewTerms = useAskForNewTerms();
  const renewRequired = useAsyncLoader(useRenewRequiredTerms());

  const show = ({ route, params, errorMessage }: CrossSellScreen) => {
    if (errorMessage) logger.error(errorMessage);
    if (navigation.getState().routeNames.includes(route)) {
      navigation.dispatch(StackActions.replace(route, params));
    } else {
      navigation.navigate('CrossSell', { screen: route, params });
    }
  };
  return (screen: CrossSellScreen) => {
    if (!screen.hasNewTerms) return show(screen);
    return askForNewTerms(async () => {
      await renewRequired();
      show(screen);
    });
  };
}

type Outcome = {
  application: OnboardingApplication;
  /** False where the caller lands an approved customer. */
  completeCrossSellOnApproval: boolean;
};

/** Gives a function that goes on from a decision, for those who answered every question. */
export function useCrossSellNavigation() {
  const getEntryPoint = useLazySelector(selectCrossSellEntryPoint);
  const completeCrossSell = useOnCrossSellComplete();
  const open = useOpenOutcome();
  const tellExpiry = useTellExpiry();

  return async ({ application, completeCrossSellOnApproval }: Outcome): Promise<void> => {
    if (application.status === ApplicationStatus.Expired) tellExpiry();
    else if (application.status !== ApplicationStatus.Approved) {
      await open(handleApplicationStatus({ application, trigger: getEntryPoint()?.trigger }));
    } else if (completeCrossSellOnApproval) {
      await completeCrossSell({ waitForEnrollments: true });
    }
  };
}

/**
 * The same for those whose identity is on file. It ends, once an approved customer has their account,
 * with a function that takes the step: a screen may have something to end before.
 */
export function usePrepareKnownCustomerOutcome() {
  const getEntryPoint = useLazySelector(selectCrossSellEntryPoint);
  const completeCrossSell = useOnCrossSellComplete();
  const open = useOpenOutcome();

  return async (application: OnboardingApplication): Promise<() => unknown> => {
    const trigger = getEntryPoint()?.trigger;
    if (application.status !== ApplicationStatus.Approved) {
      return () => open(handleKnownCustomerStatus({ application, trigger }));
    }
    return completeCrossSell({
      waitForEnrollments: trigger !== 'PARTNER_DDA_ONBOARDING',
      shouldNavigate: false,
    });
  };
}

export function useHandleDDANonKYCCrossSellDecisioning() {
  const prepare = usePrepareKnownCustomerOutcome();
  return async (application: OnboardingApplication): Promise<void> => {
    const goOn = await prepare(application);
    await goOn();
  };
}

/** Gives a function that tells a customer who comes back how their application stands. */
export function useShowCrossSellOutcome() {
  const awaitDecision = useAwaitQuickDecision();
  const goOn = useCrossSellNavigation();
  const goOnKnown = useHandleDDANonKYCCrossSellDecisioning();

  return async (found: OnboardingApplication, road: 'full' | 'known customer') => {
    const application = await awaitDecision(found);
    if (road === 'known customer') await goOnKnown(application);
    else await goOn({ application, completeCrossSellOnApproval: true });
  };
}
