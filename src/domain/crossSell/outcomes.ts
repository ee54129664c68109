import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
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

/** Gives a function that shows what has become of an application, in place of its steps. */
export function useOpenOutcome() {
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  return ({ route, params, errorMessage }: CrossSellScreen) => {
    if (errorMessage) logger.error(errorMessage);
    // What was sent can't be gone back to.
    if (navigation.getState().routeNames.includes(route)) {
      navigation.reset({ index: 0, routes: [{ name: route, params }] });
    } else {
      navigation.navigate('CrossSell', { screen: route, params });
    }
  };
}

type Outcome = {
  application: OnboardingApplication;
  /** An approved customer has landed already, or is about to. */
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

/** The same for those whose identity is on file. */
export function useHandleDDANonKYCCrossSellDecisioning() {
  const getEntryPoint = useLazySelector(selectCrossSellEntryPoint);
  const completeCrossSell = useOnCrossSellComplete();
  const open = useOpenOutcome();

  return async (application: OnboardingApplication): Promise<void> => {
    const trigger = getEntryPoint()?.trigger;
    if (application.status === ApplicationStatus.Approved) {
      await completeCrossSell({ waitForEnrollments: trigger !== 'PARTNER_DDA_ONBOARDING' });
    } else {
      open(handleKnownCustomerStatus({ application, trigger }));
    }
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
