import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import {
  ApplicationStatus,
  type OnboardingApplication,
} from '@/core/onboarding/OnboardingApplication';
import { useLazySelector } from '@/core/store/hooks';
import {
  isApplicationDecisioned,
  usePollForApplicationDecisioningWithLoaderUX,
} from '@/domain/onboarding/decisions';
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
  return ({ route, params, errorMessage }: CrossSellScreen) => {
    if (errorMessage) logger.error(errorMessage);
    if (navigation.getState().routeNames.includes(route)) {
      navigation.dispatch(StackActions.replace(route, params));
    } else {
      navigation.navigate('CrossSell', { screen: route, params });
    }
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

  return async ({ application, completeCrossSellOnApproval }: Outcome): Promise<void> => {
    if (application.status !== ApplicationStatus.Approved) {
      open(handleApplicationStatus({ application, trigger: getEntryPoint()?.trigger }));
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
  const awaitDecision = usePollForApplicationDecisioningWithLoaderUX();
  const goOn = useCrossSellNavigation();
  const goOnKnown = useHandleDDANonKYCCrossSellDecisioning();

  return async (found: OnboardingApplication, road: 'full' | 'known customer') => {
    const application = isApplicationDecisioned(found)
      ? found
      : (await awaitDecision(found.application_id)).application;
    if (road === 'known customer') await goOnKnown(application);
    else await goOn({ application, completeCrossSellOnApproval: true });
  };
}
